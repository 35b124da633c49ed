namespace VEM.Character;

/// <summary>Explains an enemy's special skills, when they are used, and what lowers the enemy's weak gauge.</summary>
public sealed class PopupSpSkillDetailPresenter()
    : PopupPresenterBase<PopupSkillDetailModel, PopupSkillDetailView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupSpSkillDetail.prefab");
