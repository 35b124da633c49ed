namespace VEM.Shop;

/// <summary>One recommended product, with the time until the offer ends.</summary>
[FromTemplate]
public sealed class PopupRecommendView : PopupViewBase
{
    const float PopSeconds = 0.35f;
    const float PopFrom = 0.7f;

    CarouselIndicator indicator = null!;
    SceneObject m_ArrowRoot = null!;
    ButtonWrapper leftBtn = null!;
    ButtonWrapper rightBtn = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel dialogueText = null!;
    VEMTextLabel m_MinutesText = null!;
    VEMTextLabel m_SecondsText = null!;
    VEMTextLabel m_PointText = null!;
    SpriteView ItemIcon = null!;
    SpriteView m_SaleCharaImage = null!;
    ListView rewardList = null!;

    /// <summary>The remaining seconds of the current offer, at the time when the popup was filled; null before that.</summary>
    int? limit;
    double elapsed;
    int shownSeconds = -1;

    /// <summary>Raised with the number of pages to turn, which is -1 or 1.</summary>
    public Observable<int> OnClickArrow =>
        leftBtn.OnClick.WithoutDoubles().Select(_ => -1).Merge(rightBtn.OnClick.WithoutDoubles().Select(_ => 1)).Where(_ => CanTurn);

    /// <summary>Raised with the position of the reward that was clicked.</summary>
    public Observable<int> OnClickItemIcon => rewardList.OnClick.Select(touch => touch.Id);

    public override Task UpdateView(IModel model)
    {
        var offers = (PopupRecommendModel)model;
        indicator.CreateIndicator(offers.RecommendList.Count, isNotDefaltSizeOver: false);
        m_ArrowRoot.SetActive(offers.RecommendList.Count > 1);
        rewardList.Initialize(ListModel.OfClickable([]));
        UpdatePage(offers);
        return base.UpdateView(model);
    }

    public void UpdatePage(PopupRecommendModel offers)
    {
        RecommendShopProductListEntity product = offers.Current;
        indicator.SetIndicator(offers.Page);
        nameText.SetText(product.product_name);
        dialogueText.SetText(product.dialogue);
        m_PointText.SetText($"{product.cost_count}");
        ItemIcon.UpdateRender(offers.Cost.GetThumbPath()).Forget();
        TurnTo(m_SaleCharaImage.UpdateRender($"Assets/AssetBundles/Sprites/Recommend/{product.illust_id}.png")).Forget();
        UIUtility.Scale(m_SaleCharaImage.Object.Parent!, PopSeconds, from: PopFrom, to: 1, easeType: Ease.OutBack);
        rewardList.UpdateView(BundleItemListItemModel.ListOf(offers.Rewards, showsLevels: true));
        limit = Countdown.Seconds(product.limit_time);
        ShowTime();
    }

    protected override void Update()
    {
        if (limit is null)
            return;
        elapsed += Clock.Passed;
        ShowTime();
    }

    void ShowTime()
    {
        int left = (int)Math.Max(0, limit!.Value - elapsed);
        if (left == shownSeconds)
            return;
        shownSeconds = left;
        m_MinutesText.SetText($"{left / 60}");
        m_SecondsText.SetText($"{left % 60:00}");
    }
}
