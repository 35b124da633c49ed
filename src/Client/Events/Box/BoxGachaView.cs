using System.Globalization;

namespace VEM.Events;

[FromTemplate]
public sealed class BoxGachaView : EventTopView
{
    VEMTextLabel boxNameText = null!;
    VEMTextLabel stockCountText = null!;
    ButtonWrapper boxChangeLeft = null!;
    ButtonWrapper boxChangeRight = null!;
    ButtonWrapper nextBox = null!;
    ButtonWrapper goToQuest = null!;
    ButtonWrapper goToBossRush = null!;
    Place recommendRoot = null!;
    BoxGachaListItemView[] recommendViews = [];

    /// <summary>The area of the list. If there are no featured prizes, the list also fills their area.</summary>
    Place listRoot = null!;

    ListView listView = null!;
    TimelinePlayer arrival = null!;

    [FromTemplate]
    public BoxPullsView Pulls { get; private set; } = null!;

    [FromTemplate]
    public BoxOpeningView Opening { get; private set; } = null!;

    Vector2 listSize;

    // Nothing asks again before the tickets are spent.
    public Observable<BoxPull> OnClickPull => Pulls.OnClickPull.Where(_ => Guard.HasPaused);
    public Observable<int> OnClickPage =>
        boxChangeLeft.OnClick.WithoutDoubles().Select(_ => -1).Merge(boxChangeRight.OnClick.WithoutDoubles().Select(_ => 1));
    public Observable<Unit> OnClickNextBox => nextBox.OnClick;
    public Observable<Unit> OnClickQuest => goToQuest.OnClick;
    public Observable<Unit> OnClickBossRush => goToBossRush.OnClick;
    public Observable<CustomEventData> OnClickPrize => recommendViews.Select(card => card.OnClick).Append(listView.OnClick).Merge();

    public override void Initialize()
    {
        listSize = listRoot.Size;
        foreach (BoxGachaListItemView card in recommendViews)
            card.Initialize([CustomeEventType.Click]);
    }

    public void ShowWays(BoxGachaDataModel data)
    {
        if (data.BoxEnd is { } end)
            common!.ShowPeriod(string.Create(CultureInfo.InvariantCulture, $"ボックスは{end:MM/dd HH:mm}まで引けます"));
        goToQuest.Object.SetActive(!data.IsEnded && !data.IsFedByBossRush);
        goToBossRush.Object.SetActive(!data.IsEnded && data.IsFedByBossRush);
        common!.EffectCharaBtn!.Object.SetActive(data.EffectUnitListData.Count + data.EffectSisterListData.Count > 0);
    }

    public void ShowBox(BoxGachaModel model)
    {
        boxNameText.SetText(model.BoxName);
        stockCountText.SetText($"{model.Pulls.Stock} / {model.MaxStockCount}");
        nextBox.UpdateText(model.ShowsCurrent ? "次ボックスへ更新" : "現在のボックスへ");
        nextBox.UpdateInteractable(!model.ShowsCurrent || model.IsUpdateOk);
        nextBox.UpdateBadge(model.ShowsCurrent && model.IsUpdateOk);
        common!.UpdateEventItems([model.Pulls.CostItem]);
        Pulls.Show(model.Pulls);
        ShowPrizes(model.Prizes);
        arrival.Play();
    }

    void ShowPrizes(BoxGachaListItemModel[] prizes)
    {
        int featured = prizes.Count(prize => prize.IsFeature);
        recommendRoot.Object.SetActive(featured > 0);
        foreach ((int index, BoxGachaListItemView card) in recommendViews.Index())
        {
            card.Object.SetActive(index < featured);
            if (index < featured)
                card.UpdateView(prizes[index]);
        }
        listRoot.Size = listSize with { Y = listSize.Y + (featured > 0 ? 0 : recommendRoot.Size.Y) };
        listView.Initialize(ListModel.OfClickable(prizes.Skip(featured)));
    }
}
