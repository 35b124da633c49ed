namespace VEM.Home;

public sealed class PopupQuestionnaireListItemView_CheckBox : PopupQuestionnaireListItemViewBase
{
    [FromTemplate]
    VEMRadioButtonGroup radioGroup = null!;

    public override void Initialize(IPopupQuestionnaireListItemModel model)
    {
        radioGroup.CreatObjects(((PopupQuestionnaireListItemModel_CheckBox)model).RadioList);
        radioGroup.SetNotSelected();
        base.Initialize(model);
        radioGroup.OnSelectedChanged.Subscribe(group =>
            Tell(new CustomEventQuestionnaireData(QuestionnaireContentType.RadioBtn, model.Id) { Select = group.SelectedIndex })
        );
    }
}
