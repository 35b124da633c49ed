namespace VEM.Character;

public sealed class PopupCharaDetailExSkillStrengthenPresenter()
    : PopupPresenterBase<PopupCharaDetailExSkillStrengthenModel, PopupCharaExSkillStrengthenView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharaExStrengthenCheck.prefab"
    )
{
    protected override Task Setup(PopupCharaDetailExSkillStrengthenModel model, PopupCharaExSkillStrengthenView view)
    {
        On(view.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(
            view.OnClickSkillDetailBtn,
            () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(model.StrengthenedSkillModels)),
            Se.Select
        );
        return base.Setup(model, view);
    }
}
