namespace VEM.Home;

/// <summary>
/// Lets the player choose the character for a position. The popup stays open until the caller has sent the choice to the server.
/// </summary>
public sealed class PopupFavoriteSelectPresenter()
    : PopupPresenterBase<PopupFavoriteSelectModel, PopupFavoriteSelectView>("Assets/Prefabs/Popup/Home/PopupFavoriteSelect.prefab")
{
    const int TitleVoiceChannel = 0;

    protected override async Task Setup(PopupFavoriteSelectModel model, PopupFavoriteSelectView list)
    {
        await list.UpdateView(model);
        Bind(model.Tab.SelectedTab, _ => ShowTab());
        On(list.OnClickTab, model.SetSelectedTab);
        On(list.OnUnitClick, unit => Choose(unit.Id), Se.Decide);
    }

    void ShowTab()
    {
        PlaySe(Se.Select);
        view.UpdateTabs(model.Tab);
        view.UpdateListView(model.FavoriteModel.UnitList);
        view.UpdatePreview(model.FavoriteModel.GetSetUnitModel(model.Position), model.ViewType);
    }

    void Choose(int unitId)
    {
        model.SelectUnitId = unitId;
        view.UpdatePreview((FavoritUnitModel?)model.FavoriteModel.UnitList.GetItem(unitId), model.ViewType);
        Answer((int)PopupFavoriteSelectButtons.UnitSelect);
        if (unitId != 0)
            SoundManager.Instance.PlayVoice(unitId, $"vo_c{unitId:0000000}_0064", TitleVoiceChannel);
    }
}
