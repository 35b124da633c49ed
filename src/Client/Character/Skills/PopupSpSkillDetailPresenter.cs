namespace VEM.Character;

/// <summary>Tells what an enemy's special skills do, when they come, and what wears its weak gauge down.</summary>
public sealed class PopupSpSkillDetailPresenter()
    : PopupPresenterBase<PopupSkillDetailModel, PopupSkillDetailView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupSpSkillDetail.prefab");
