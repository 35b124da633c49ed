namespace VEM.Character;

/// <summary>
/// The base of all tabs on the detail screen of an owned character. Three scenes have these tabs as sub-screens, and in each scene all tabs
/// share one <see cref="CharaDetailView"/>. This class handles everything around the tab's page. A tab overrides <see cref="InjectModel"/>
/// and <see cref="UpdateView"/>, and subscribes to its own buttons.
/// </summary>
/// <param name="pageTemplate">The template of the tab's page, 780 x 512. Its root has a <typeparamref name="TPage"/>.</param>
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

    /// <summary>Fetches the data about <see cref="Unit"/> that only this tab needs. Not called while this data is up to date.</summary>
    protected virtual Task InjectModel() => Task.CompletedTask;

    /// <summary>Draws the page. Called when the tab opens, when another character is shown, and when the character has grown.</summary>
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
        // First draw the parts around the page: they must show the new character even if the server refuses to send the page's data.
        DrawFrame();
        await Task.WhenAll(ShowPortrait(), Refresh());
    }

    /// <summary>
    /// Makes all tabs fetch their data again. Call it before anything that can change the character or the player's items.
    /// </summary>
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

    /// <summary>
    /// Fetches and draws the page. If the server refuses, the status tab opens, so that no button acts on the previous character.
    /// </summary>
    async Task Refresh()
    {
        if (await Attempt(FetchIfStale))
            UpdateView();
        else if (!Gone.IsCancellationRequested)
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

    /// <summary>Shows the character's portrait, in her second form. If only the tab has changed, the portrait stays as it is.</summary>
    Task ShowPortrait() => view.PortraitId == ShownId ? Task.CompletedTask : view.UpdateChara(Unit, transformed: true);

    protected override Task BackbuttonAction()
    {
        // Fetch the character again when this screen opens the next time, because the player may have changed her equipment by then.
        MarkStale();
        return base.BackbuttonAction();
    }
}
