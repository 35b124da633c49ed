namespace VEM.Home;

[FromTemplate]
public sealed class PopupQuestionnaireListItemView_CheckBox : PopupQuestionnaireListItemViewBase
{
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
