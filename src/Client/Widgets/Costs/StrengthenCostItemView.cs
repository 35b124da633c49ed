namespace VEM.Widgets;

/// <summary>One item of a cost: how many are held, in red where that is too few, and how many are needed.</summary>
[FromTemplate]
public sealed class StrengthenCostItemView : Component
{
    CommonIconView icon = null!;
    VEMTextLabel haveCountText = null!;
    VEMTextLabel needCountText = null!;

    RewardDetail? shown;

    public Observable<RewardDetail> OnClickItemIcon => icon.OnClick.Select(_ => shown!);

    public void Initialize() => icon.Initialize(CustomeEventType.Click);

    /// <param name="item">Its count is what is needed.</param>
    public void UpdateView(ItemModel item)
    {
        // The records of costs do not say that they are items.
        shown = RewardDetail.Of(item) with { Type = RewardType.Item, Count = 0 };
        icon.UpdateReward(shown, shown.Id).Forget();
        haveCountText.SetText($"{item.GetHaveCount()}");
        haveCountText.SetColor(item.GetHaveCount() < item.GetCountValue() ? SKColors.Red : SKColors.White);
        needCountText.SetText($"{item.GetCountValue()}");
    }
}
