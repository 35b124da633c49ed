namespace VEM.SeasonPass;

[FromTemplate]
public sealed class SeasonPassTopView : SubViewBase
{
    CharacterView rewardChara = null!;
    VEMTextLabel rewardName = null!;
    SpriteView logoSprite = null!;
    VEMTextLabel scheduleText = null!;
    VEMTextLabel attentionText = null!;
    SpriteView pointItem = null!;
    Slider pointGauge = null!;
    VEMTextLabel pointGaugeText = null!;
    ListView rewardList = null!;
    SeasonPassListItemView mainItem = null!;
    CursorListFlash flash = null!;

    [FromTemplate]
    public ButtonWrapper pointPurchaseBtn { get; private set; } = null!;

    [FromTemplate]
    public ButtonWrapper missionBtn { get; private set; } = null!;

    [FromTemplate]
    public ButtonWrapper allGetBtn { get; private set; } = null!;

    public Observable<CustomEventData> OnClickCell => rewardList.OnClick.Merge(mainItem.OnClick);

    /// <summary>The scroll position, from 0 at the left end to 1 at the right end.</summary>
    public float Scroll => rewardList.GetScrollRect().HorizontalPosition;
    public Observable<float> UpdateScroll => rewardList.GetScrollRect().OnChange.Select(_ => Scroll);

    IEnumerable<SeasonPassContentItemView> Cells => rewardList.GetItemViews().Cast<SeasonPassListItemView>().SelectMany(row => row.cells);

    public override void Initialize()
    {
        mainItem.Initialize([CustomeEventType.Click]);
        rewardList.Initialize(ListModel.OfClickable([]), scrollType: ListView.eScrollType.HorizontalScroll);
        flash.SetCanvasGroup(Cells.Select(cell => cell.effect));
    }

    /// <summary>Shows everything that doesn't change while the screen is open.</summary>
    public async Task Dress(SeasonPassTopModel model)
    {
        rewardName.SetText(model.SisterName);
        attentionText.SetText(model.Note);
        await Task.WhenAll(
            pointItem.UpdateRender(model.PointItemPath),
            logoSprite.UpdateRender(model.LogoPath),
            rewardChara.UpdateSister(model.SisterPath, "face1")
        );
        rewardChara.CenterSister();
    }

    /// <summary>
    /// Shows everything that changes when rewards are received, points are bought, or a new season starts. The list keeps its scroll
    /// position.
    /// </summary>
    public void UpdateProgress(SeasonPassTopModel model)
    {
        scheduleText.SetText(model.Schedule);
        rewardList.UpdateView(ListModel.OfClickable(model.Rows));
        bool hasMax = model.MaxPoint >= 0;
        pointGauge.Value = model.MaxPoint > 0 ? Math.Min(1, (float)model.CurrentPoint / model.MaxPoint) : 1;
        pointGaugeText.SetText(hasMax ? $"{model.CurrentPoint}/{model.MaxPoint}" : $"{model.CurrentPoint}");
        allGetBtn.UpdateInteractable(model.IsAllReceiveEnable);
        pointPurchaseBtn.UpdateInteractable(model.CanUsePoints);
    }

    public void UpdateScrollPosition(int index, int total) => rewardList.SetScrollPosition(index, total, isHorizontal: true);

    public void UpdateMainItem(SeasonPassListItemModel? milestone)
    {
        mainItem.Object.SetActive(milestone is not null);
        if (milestone is not null)
            mainItem.UpdateView(milestone);
    }

    public Task UnlockAnim(SeasonPassContentType track) =>
        Task.WhenAll(Cells.Where(cell => cell.Track == track).Select(cell => cell.StartUnlockAnim()));
}
