namespace VEM.Character;

/// <summary>
/// The base of the read-only detail screens. They show a character or sister as she is when she joins, and fully grown. They have their own
/// background, and no footer.
/// </summary>
public abstract class PreviewPresenter<T, TModel, TView>(TModel model, TView view, IPreviewHost host)
    : DetailPresenter<TModel, TView>(model, view)
    where T : RosterEntry, new()
    where TModel : DetailModel<T>
    where TView : DetailView
{
    TabModel? tabs;

    protected DetailPreview Preview { get; private set; } = null!;
    protected sealed override IReadOnlyList<int> Neighbours => model.Ids;
    protected sealed override int ShownId => model.Shown.GetIdValue();
    protected sealed override bool HasFooter => false;
    protected abstract TextType Title { get; }

    /// <summary>The name of the second tab, on which the character or sister is fully grown.</summary>
    protected abstract string GrownText { get; }

    protected abstract Task<IEnumerable<T>> FetchEntries();

    /// <summary>Shows the page in the window. This can also show or hide buttons of the window.</summary>
    protected abstract Task Arrange();

    /// <summary>Loads the portrait and the background.</summary>
    protected abstract Task ShowPictures();

    /// <summary>Draws the name plate and the page.</summary>
    protected abstract void UpdateView();

    protected sealed override async Task Setup()
    {
        Preview = host.Preview;
        model.InjectData(await FetchEntries());
        if (model.Ids.Count == 0)
            Abandon();
        tabs = Preview.IsLent ? null : TabModel.Of(["LV1", GrownText], (int)SimpleCharaDetailTabType.LV1);
        await Task.WhenAll(Arrange(), ShowPictures(), FooterController.Hide());
        StopIfOver();
        view.ChengeWindowSize(Preview.IsLent ? CharaDetailWindowSize.M : CharaDetailWindowSize.L);
        ShowTab((int)SimpleCharaDetailTabType.LV1);
        HeaderController.Refresh();
        HeaderController.InjectData(useBackBtn: true, Title, useHeaderElements: false, isHelpButton: false);
        BackGroundController.Hide();
        Gone.Register(BackGroundController.Show);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickTab, ChooseTab, Se.Select);
    }

    void ChooseTab(int tab)
    {
        // For these two sources, a second sound is played in addition to the tab's own.
        if (Preview.Source is PreviewSource.QuestReward or PreviewSource.Gacha)
            PlaySe(Se.Select);
        ShowTab(tab);
    }

    void ShowTab(int tab)
    {
        tabs?.SetSelectedTabValue(tab);
        view.UpdateTabs(tabs);
        model.IsMax = tab == (int)SimpleCharaDetailTabType.LVMAX;
        Draw();
    }

    void Draw()
    {
        view.SetAttentionActive(model.IsMax);
        UpdateView();
    }

    protected sealed override Task TurnTo(int id)
    {
        model.Select(id);
        Draw();
        return ShowPictures();
    }

    protected sealed override async Task BackbuttonAction()
    {
        if (Preview.Back is not { } back)
        {
            await GoBack();
            return;
        }
        await FadeOut();
        back();
    }
}
