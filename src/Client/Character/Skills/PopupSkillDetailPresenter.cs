namespace VEM.Character;

/// <summary>Tells what EX skills do and cost.</summary>
public sealed class PopupSkillDetailPresenter()
    : TemplatePopupPresenter<PopupSkillDetailModel, PopupSkillDetailView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupSkillDetail.prefab"
    );
