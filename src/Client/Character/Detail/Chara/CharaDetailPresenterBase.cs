namespace VEM.Character;

/// <summary>
/// One tab of an owned character's detail. Each tab is a sub-screen of its own in the three hosts, and all share one
/// <see cref="CharaDetailView"/>. This class keeps the frame; a tab adds <see cref="InjectModel"/>, <see cref="UpdateView"/> and its
/// triggers.
/// </summary>
/// <param name="pageTemplate">The tab's page, 780 x 512. Its root is a <typeparamref name="TPage"/>.</param>
public abstract partial class CharaDetailPresenterBase<TPage>(
    CharaDetailTabType tab,
    string pageTemplate,
    CharaDetailModel model,
    CharaDetailView view,
    IDetailHost host
) : OwnedDetailPresenter<CharaDetailModel, CharaDetailView>(model, view, host)
    where TPage : Component
{
    Template? template;

    protected TPage Page { get; private set; } = null!;

    /// <inheritdoc cref="CharaDetailModel.Unit"/>
    protected UnitModel Unit => model.Unit;
    protected override TextType Title => CharaDetailUtility.GetTabName(tab, Unit);

    /// <summary>Asks the server for the tab's own data of <see cref="Unit"/>. It runs only when the last answer may be out of date.</summary>
    protected virtual Task InjectModel() => Task.CompletedTask;

    /// <summary>Draws the page afresh: at each visit, for another character, and after a step of growth.</summary>
    protected abstract void UpdateView();

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.CharaDetailStatus + (int)tab;
        template ??= await LoadPage(pageTemplate);
        await UpdateCharacterRepository(ShownId);
        await Task.WhenAll(EnterRoom(), FetchIfStale(), ShowPortrait());
        StopIfOver();
        host.InitializeCharaDetailTab(CharaDetailUtility.GetTabs);
        host.CharaDetailTab!.SetSelectedTabValue((int)tab);
        Page = view.ShowPage<TPage>(pageTemplate, template);
        view.SetAttentionActive(false);
        view.SetButtonActive(CharaDetailButtonType.Gallery, isShown: true);
        Draw();
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        new CharaDetailButtons(this, model, view).SubscribePortrait();
        On(view.OnClickTab, id => OpenTab((CharaDetailTabType)id), Se.Select);
        On(view.OnClickBtn(CharaDetailButtonType.Gallery), GotoGallery, Se.Select);
    }

    protected Task OpenTab(CharaDetailTabType next)
    {
        StopIfOver();
        host.OpenPage(next);
        return Task.CompletedTask;
    }

    protected override async Task TurnTo(int id)
    {
        MarkStale();
        await UpdateCharacterRepository(id);
        host.SetUnitIdValue(id);
        // Also when her page is refused, the frame shows who has come.
        DrawFrame();
        await Task.WhenAll(ShowPortrait(), Refresh());
    }

    /// <summary>Before whatever may change her or the player's things: no tab trusts its last answer any more.</summary>
    protected void MarkStale()
    {
        view.UpdateTabFlag();
        RepositoryClient.Remove(ApiName.UnitDetail);
    }

    protected sealed override async Task Refetch()
    {
        MarkStale();
        await UpdateCharacterRepository(ShownId);
        await FetchIfStale();
    }

    protected sealed override void Draw()
    {
        DrawFrame();
        view.TakeStance(tab);
        UpdateView();
    }

    void DrawFrame()
    {
        ShowHeader();
        view.UpdateUnit(Unit);
        foreach (ITabItemModel item in host.CharaDetailTab!.GetTabsValue())
        {
            item.SetTabText(TextManager.GetText(CharaDetailUtility.GetTabName((CharaDetailTabType)item.Id, Unit)));
            item.SetBadge(CharaDetailUtility.HasBadge((CharaDetailTabType)item.Id, Unit));
        }
        view.UpdateTabs(host.CharaDetailTab);
    }

    /// <summary>A page must not go on showing somebody else, with buttons that would act on her: without its data the status tab opens.</summary>
    async Task Refresh()
    {
        if (await Attempt(FetchIfStale))
            UpdateView();
        else if (!Alive.IsCancellationRequested)
            host.OpenPage(CharaDetailTabType.Detail);
    }

    async Task UpdateCharacterRepository(int unitId)
    {
        if (RepositoryClient.Get(ApiName.UnitDetail) is not UnitDetailRepository answer || answer.result.unit_id != unitId)
        {
            view.UpdateTabFlag();
            answer = await Fetch(ApiName.UnitDetail, new UnitDetailRequestEntity { unit_id = unitId });
        }
        model.InjectData(UnitModel.Of(answer.result));
    }

    async Task FetchIfStale()
    {
        if (!view.IsStale(tab))
            return;
        await InjectModel();
        view.MarkFresh(tab);
    }

    /// <summary>She keeps her form from tab to tab; somebody new comes in her second.</summary>
    Task ShowPortrait() => view.PortraitId == ShownId ? Task.CompletedTask : view.UpdateChara(Unit, transformed: true);

    protected override Task BackbuttonAction()
    {
        // The list may change what she wears.
        MarkStale();
        return base.BackbuttonAction();
    }
}
