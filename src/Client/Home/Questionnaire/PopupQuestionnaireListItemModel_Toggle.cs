namespace VEM.Home;

/// <summary>A question with several answers, of which the player can choose any number.</summary>
public sealed class PopupQuestionnaireListItemModel_Toggle() : PopupQuestionnaireListItemModel(QuestionnaireContentType.Toggle)
{
    public List<VEMToggleButtonData> ToggleList { get; private set; } = [];

    public override void InjectData(QuestionnaireListEntity question)
    {
        base.InjectData(question);
        ToggleList = [.. question.answer_list.Select(choice => new VEMToggleButtonData(choice.answer_id, choice.answer_content))];
    }

    public override void SetData(CustomEventQuestionnaireData answer) =>
        IdList = [.. ToggleList.Where((_, i) => answer.CheckList[i] > 0).Select(choice => choice.Id)];
}
