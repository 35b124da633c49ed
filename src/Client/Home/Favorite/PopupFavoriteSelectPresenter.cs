namespace VEM.Home;

/// <summary>Lets the player choose the character for a place. It stays open until its caller has told the server.</summary>
public sealed class PopupFavoriteSelectPresenter : PopupPresenterBase
{
    const int TitleVoiceChannel = 0;

    PopupFavoriteSelectModel Choice => (PopupFavoriteSelectModel)model;
    PopupFavoriteSelectView View => (PopupFavoriteSelectView)view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Home/PopupFavoriteSelect.prefab";
        if (await CreateView<PopupFavoriteSelectView>(Path, parent) is not { } list)
            return null;
        list.Initialize(new PopupData(idx, 0), model.ButtonIds);
        await list.UpdateView(model);
        Bind(Choice.Tab.SelectedTab, _ => ShowTab());
        On(list.OnClickTab, Choice.SetSelectedTab);
        On(list.OnUnitClick, unit => Choose(unit.Id), Se.Decide);
        return await base.Show(idx, parent, immediately);
    }

    void ShowTab()
    {
        PlaySe(Se.Select);
        View.UpdateTabs(Choice.Tab);
        View.UpdateListView(Choice.FavoriteModel.UnitList);
        View.UpdatePreview(Choice.FavoriteModel.GetSetUnitModel(Choice.Position), Choice.ViewType);
    }

    void Choose(int unitId)
    {
        Choice.SelectUnitId = unitId;
        View.UpdatePreview((FavoritUnitModel?)Choice.FavoriteModel.UnitList.GetItem(unitId), Choice.ViewType);
        Answer((int)PopupFavoriteSelectButtons.UnitSelect);
        if (unitId != 0)
            SoundManager.Instance.PlayVoice(unitId, $"vo_c{unitId:0000000}_0064", TitleVoiceChannel);
    }
}
