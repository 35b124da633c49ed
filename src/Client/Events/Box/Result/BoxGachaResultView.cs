namespace VEM.Events;

[FromTemplate]
public sealed class BoxGachaResultView : SubViewBase
{
    static readonly (string Skeleton, string Animation)[] backGroundEffects = [("gacha_bg_effect", "animation"), ("AE_0090_50", "AE_0090")];

    SkeletonUiView[] bg_effect = [];
    SceneObject convertPieceNotes = null!;
    SceneObject itemLimitNotes = null!;
    SceneObject canGachaUpdate = null!;
    EventItemIconAreaItemView costItemView = null!;
    ButtonWrapper returnTop = null!;

    /// <summary>The parts that are hidden while the prizes appear.</summary>
    SceneObject otherRoot = null!;

    /// <summary>The parts that are shown only while the prizes appear.</summary>
    SceneObject revealRoot = null!;

    CustomEventView skipPanel = null!;
    ButtonWrapper skipBtn = null!;

    [FromTemplate]
    public BoxPrizeGridView Prizes { get; private set; } = null!;

    [FromTemplate]
    public BoxPullsView Pulls { get; private set; } = null!;

    [FromTemplate]
    public BoxOpeningView Opening { get; private set; } = null!;

    // Ignore clicks that were meant to make the prizes appear faster: they must neither draw again nor leave the screen.
    public Observable<BoxPull> OnClickPull => Pulls.OnClickPull.Where(_ => Guard.HasPaused);
    public Observable<CustomEventData> OnClickPrize => Prizes.OnClick.Where(_ => Guard.HasAimed);

    public Observable<Unit> OnClickReturn => returnTop.OnClick.Where(_ => Guard.CanHaveRead);
    public Observable<Unit> OnClickSkip => skipBtn.OnClick;
    public Observable<CustomEventData> OnClickSkipPanel => skipPanel.OnClick;

    public override void Initialize() => skipPanel.Initialize(CustomeEventType.Click);

    /// <summary>Loads the effects of the background. Missing ones stay hidden.</summary>
    public Task LoadBgEffect() => Task.WhenAll(bg_effect.Zip(backGroundEffects, async (figure, effect) =>
            {
                string path = BoxOpeningView.SkeletonPath(effect.Skeleton);
                if (AssetManager.AssetExists(path) && !await figure.UpdateRender(path, isAdjust: false))
                    figure.RenderComp!.Restart(effect.Animation, loop: true);
            }));

    /// <summary>Fills the screen, and hides everything until <see cref="StartGetAnim"/> is called.</summary>
    public Task Prepare(BoxGachaResultModel model)
    {
        otherRoot.SetActive(false);
        revealRoot.SetActive(false);
        convertPieceNotes.SetActive(model.IsConvartPiece);
        itemLimitNotes.SetActive(model.IsItemCountLimit);
        canGachaUpdate.SetActive(model.IsUpdateGacha && model.IsEnableNextGacha);
        costItemView.SetItem(model.Pulls.CostItem);
        Pulls.Object.SetActive(model.IsEnableNextGacha);
        Pulls.Show(model.Pulls);
        return Prizes.InitializeList(model.Prizes);
    }

    public void ShowAtOnce()
    {
        Prizes.ShowAtOnce();
        otherRoot.SetActive(true);
    }

    /// <summary>Lets the prizes appear one after the other. Hiding the view stops this.</summary>
    public void StartGetAnim() =>
        StartRoutine(async stop =>
        {
            revealRoot.SetActive(true);
            await Prizes.Reveal(stop);
            revealRoot.SetActive(false);
            otherRoot.SetActive(true);
            Guard.Begin();
        });

    public void StopGetAnim() => StopRoutines();

    public override Task Hide()
    {
        Prizes.ListClear();
        return base.Hide();
    }
}
