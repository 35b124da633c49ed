namespace VEM.Home;

/// <summary>The button below the last question, which sends the answers.</summary>
public sealed class PopupQuestionnaireListItemModel_Btn() : PopupQuestionnaireListItemModel(QuestionnaireContentType.Btn)
{
    public override void InjectData(QuestionnaireListEntity question) { }

    public override void SetData(CustomEventQuestionnaireData answer) { }
}
