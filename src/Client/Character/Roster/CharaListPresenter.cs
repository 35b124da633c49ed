namespace VEM.Character;

/// <summary>The roster: the player's characters and sisters on two tabs, sorted and filtered as the player has chosen.</summary>
[SubScreen(CharaSubPresenterType.List, "Assets/Prefabs/View/Chara/CharaListView.prefab")]
public sealed class CharaListPresenter(CharaListModel model, CharaListView view, CharaRootModel scene)
    : PresenterBase<CharaListModel, CharaListView>(model, view)
{
    ICharaListDataModel Tab => model.GetCurrentListData(scene.UnitType);

    protected override async Task Setup()
    {
        await Refresh();
        await FetchTab(scene.UnitType);
        await PreparationMood.Enter();
        StopIfOver();
        ShowTab(scene.VerticleNormalizedPosition);
        await Clock.Until(view.list.IsIconComplete, Gone);
    }

    protected override void SubscribeTriggers()
    {
        On(view.list.OnClickList, card => OpenDetail(card.Id), Se.Decide);
        On(view.list.OnClickListTab, tab => ChangeTab((UnitType)tab), Se.Select);
        On(view.list.OnClickFilter, AskSettings, Se.Select);
        On(view.list.OnClickOrder, () => Apply(Tab.Settings.Reversed()), Se.Select);
        On(view.OnClickToShop, () => GoToExchange(model.ShopId, isSimple: false), Se.Decide);
    }

    protected override Task AfterOpen() => ShowSubTutorial(SubTutorialSceneType.CharaList);

    /// <summary>
    /// Fetches the characters again, because a detail page may have changed them. The server marks a new character only once, so the marks
    /// of those that the player hasn't looked at yet are restored.
    /// </summary>
    async Task Refresh()
    {
        if (RepositoryClient.Get(ApiName.UnitList) is not UnitListRepository before)
            return;
        int[] unseen = [.. before.result.unit_list.Where(unit => unit.notice_flg.IsSet()).Select(unit => unit.unit_id)];
        RepositoryClient.Remove(ApiName.UnitList);
        foreach (UnitEntity unit in (await Fetch<UnitListRepository>(ApiName.UnitList)).result.unit_list)
            unit.notice_flg = !scene.HasShown(unit.unit_id) && unseen.Contains(unit.unit_id) ? 1 : 0;
    }

    /// <summary>
    /// Fills a tab. Uses the server's last answer if there is one: the server marks new characters only once, and the marks must stay when
    /// the player switches tabs.
    /// </summary>
    async Task FetchTab(UnitType type)
    {
        if (type == UnitType.Chara)
            model.InjectData((await Recall<UnitListRepository>(ApiName.UnitList)).result);
        else
            model.InjectData((await Recall<SisterListRepository>(ApiName.SisterList)).result);
        await MarkOtherTab(type);
    }

    /// <summary>
    /// Sets the badge of the tab that isn't shown. The server sends a single number for new characters and sisters. Those that were just
    /// listed are no longer included, so the rest must be on the other tab.
    /// </summary>
    async Task MarkOtherTab(UnitType listed)
    {
        int left = (await TryFetch<PreparationTopRepository>(ApiName.PreparationTop))?.result.chara_batch ?? 0;
        foreach (ITabItemModel tab in model.TabModel.GetTabsValue())
            tab.SetBadge(left > 0 && tab.Id != (int)listed);
    }

    async Task<T> Recall<T>(ApiName name)
        where T : class, IResult => RepositoryClient.Get(name) as T ?? await Fetch<T>(name);

    async Task ChangeTab(UnitType type)
    {
        await FetchTab(type);
        scene.UnitType = type;
        ShowTab(CharaRootModel.Top);
    }

    void ShowTab(float position)
    {
        model.TabModel.SetSelectedTabValue((int)scene.UnitType);
        view.list.UpdateTab(model.TabModel);
        view.InitializeList(Tab, scene.UnitType, position);
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(
            user,
            useBackBtn: true,
            scene.GetCharaDetailScreenNameType(),
            useHeaderElements: true,
            isHelpButton: true
        );
    }

    async Task AskSettings()
    {
        if (await AskListSettings(Tab.Choices, Tab.Settings) is { } chosen)
            Apply(chosen);
    }

    void Apply(ListSettings settings)
    {
        Tab.Apply(settings);
        view.InitializeList(Tab, scene.UnitType, CharaRootModel.Top);
    }

    async Task OpenDetail(int unitId)
    {
        CharaSubPresenterType page = scene.GetBeforePresenterType();
        ShowLoading(isSimple: true).Forget();
        scene.SetUnitIdValue(unitId);
        scene.SelectCharaUnitIds = Tab.Filtered.GetListItemIds();
        scene.VerticleNormalizedPosition = view.list.Position;
        scene.Type.Value = page;
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Chara, new UnitListPresenterElementsModel(scene.UnitType, view.list.Position));

    protected override Task BackbuttonAction() =>
        SceneController.GetLastHistory() is null ? LeaveFor(Presenter.Preaparation, comesBack: false) : GoBack();
}
