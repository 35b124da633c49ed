namespace VEM.Widgets;

/// <summary>One item of a cost. Shows how many are needed and how many are held, in red if they are too few.</summary>
[FromTemplate]
public sealed class StrengthenCostItemView : Component
{
    CommonIconView icon = null!;
    VEMTextLabel haveCountText = null!;
    VEMTextLabel needCountText = null!;

    RewardDetail? shown;

    public Observable<RewardDetail> OnClickItemIcon => icon.OnClick.Select(_ => shown!);

    public void Initialize() => icon.Initialize(CustomeEventType.Click);

    /// <param name="item">The item, with the count that is needed and the count that is held.</param>
    public void UpdateView(ItemModel item)
    {
        // Set the type, because the server doesn't send it: costs are always items.
        shown = RewardDetail.Of(item) with { Type = RewardType.Item, Count = 0 };
        icon.UpdateReward(shown, shown.Id).Forget();
        haveCountText.SetText($"{item.GetHaveCount()}");
        haveCountText.SetColor(item.GetHaveCount() < item.GetCountValue() ? SKColors.Red : SKColors.White);
        needCountText.SetText($"{item.GetCountValue()}");
    }
}
