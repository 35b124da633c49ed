namespace VEM.Home;

/// <summary>The button after the last question; it has no answer.</summary>
public sealed class PopupQuestionnaireListItemModel_Btn() : PopupQuestionnaireListItemModel(QuestionnaireContentType.Btn)
{
    public override void InjectData(QuestionnaireListEntity question) { }

    public override void SetData(CustomEventQuestionnaireData answer) { }
}
