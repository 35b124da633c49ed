/*
 * Builds a question's toggles from its model and turns each change of selection into an answer
 * event.
 */
namespace VEM.Home;

[FromTemplate]
public sealed class PopupQuestionnaireListItemView_Toggle : PopupQuestionnaireListItemViewBase
{
    VEMToggleButtonGroup toggleGroup = null!;

    public override void Initialize(IPopupQuestionnaireListItemModel model)
    {
        toggleGroup.CreatObjects(((PopupQuestionnaireListItemModel_Toggle)model).ToggleList);
        base.Initialize(model);
        // Sends the whole check list, not just the changed toggle; the id finds the row to update.
        toggleGroup.OnSelectedChangedToggle.Subscribe(group =>
            Tell(new CustomEventQuestionnaireData(QuestionnaireContentType.Toggle, model.Id) { CheckList = group.GetCheckList() })
        );
    }
}
