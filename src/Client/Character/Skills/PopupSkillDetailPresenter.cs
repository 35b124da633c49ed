namespace VEM.Character;

/// <summary>Tells what EX skills do and cost.</summary>
public sealed class PopupSkillDetailPresenter()
    : PopupPresenterBase<PopupSkillDetailModel, PopupSkillDetailView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupSkillDetail.prefab");
