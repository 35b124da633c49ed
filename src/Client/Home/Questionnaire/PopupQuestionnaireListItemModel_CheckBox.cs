namespace VEM.Home;

/// <summary>A question with several answers, of which the player chooses one.</summary>
public sealed class PopupQuestionnaireListItemModel_CheckBox() : PopupQuestionnaireListItemModel(QuestionnaireContentType.RadioBtn)
{
    public List<VEMRadioButtonData> RadioList { get; private set; } = [];

    public override void InjectData(QuestionnaireListEntity question)
    {
        base.InjectData(question);
        RadioList = [.. question.answer_list.Select(choice => new VEMRadioButtonData(choice.answer_id, choice.answer_content))];
    }

    public override void SetData(CustomEventQuestionnaireData answer)
    {
        for (int i = 0; i < RadioList.Count; i++)
            RadioList[i].SetIsSelect(i == answer.Select);
        IdList = [RadioList[answer.Select].Id];
    }
}
