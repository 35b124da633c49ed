namespace VEM.Home;

/// <summary>Lets the player choose the character for a place. It stays open until its caller has told the server.</summary>
public sealed class PopupFavoriteSelectPresenter : PopupPresenterBase
{
    const int TitleVoiceChannel = 0;

    readonly CompositeDisposable disposer = [];

    PopupFavoriteSelectModel Choice => (PopupFavoriteSelectModel)model;
    PopupFavoriteSelectView View => (PopupFavoriteSelectView)view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Home/PopupFavoriteSelect.prefab";
        if (await CreateView<PopupFavoriteSelectView>(Path, parent) is not { } list)
            return null;
        list.Initialize(new PopupData(idx, 0), model.ButtonIds);
        await list.UpdateView(model);
        Choice.Tab.SelectedTab.TakeUntil(list.Gone).Subscribe(_ => ShowTab()).AddTo(disposer);
        list.OnClickTab.Subscribe(Choice.SetSelectedTab).AddTo(disposer);
        // A tap while the popup still opens would find nobody who listens.
        list.OnUnitClick.Where(_ => !PopupController.IsOpeningPopup).Subscribe(unit => Choose(unit.Id, idx)).AddTo(disposer);
        return await base.Show(idx, parent, immediately);
    }

    void ShowTab()
    {
        GameUtility.PlaySe("SE_2003");
        View.UpdateTabs(Choice.Tab);
        View.UpdateListView(Choice.FavoriteModel.UnitList);
        View.UpdatePreview(Choice.FavoriteModel.GetSetUnitModel(Choice.Position), Choice.ViewType);
    }

    void Choose(int unitId, int idx)
    {
        disposer.Clear();
        GameUtility.PlaySe("SE_2002");
        Choice.SelectUnitId = unitId;
        View.UpdatePreview((FavoritUnitModel?)Choice.FavoriteModel.UnitList.GetItem(unitId), Choice.ViewType);
        viewSubject.OnNext(new PopupData(idx, (int)PopupFavoriteSelectButtons.UnitSelect));
        if (unitId != 0)
            SoundManager.Instance.PlayVoice(unitId, $"vo_c{unitId:0000000}_0064", TitleVoiceChannel);
    }

    public override void Dispose()
    {
        disposer.Dispose();
        base.Dispose();
    }
}
