namespace VEM.Character;

public sealed class PopupSisterStrengthenPresenter()
    : PopupPresenterBase<PopupSisterStrengthenModel, PopupSisterStrengthenView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupSisterStrengthen.prefab"
    )
{
    protected override Task Setup(PopupSisterStrengthenModel model, PopupSisterStrengthenView view)
    {
        On(view.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        return base.Setup(model, view);
    }
}
