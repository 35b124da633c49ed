namespace VEM.Character;

/// <summary>Shows the skills of a team's sisters side by side.</summary>
public sealed class PopupSisterSkillDetailPresenter()
    : PopupPresenterBase<PopupSisterSkillDetailModel, PopupSisterSkillDetailView>(
        "Assets/Prefabs/Popup/Team/PopupSisterSkillDetail.prefab"
    );
