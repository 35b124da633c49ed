namespace VEM.Character;

/// <summary>Shows the skills of a team's sisters side by side, and answers with the place that the player wants to fill.</summary>
public sealed class PopupSisterSkillDetailPresenter()
    : PopupPresenterBase<PopupSisterSkillDetailModel, PopupSisterSkillDetailView>("Assets/Prefabs/Popup/Team/PopupSisterSkillDetail.prefab")
{
    protected override async Task Setup(PopupSisterSkillDetailModel model, PopupSisterSkillDetailView view)
    {
        await view.UpdateView(model);
        On(view.OnChoose, place => Answer(PopupSisterSkillDetailModel.FirstPlace + place), Se.Decide);
    }
}
