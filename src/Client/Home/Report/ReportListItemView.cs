namespace VEM.Home;

public sealed class ReportListItemView : ListItemViewBase
{
    [FromTemplate]
    CommonIconView commonIcon = null!;

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var reward = (ReportListItemModel)model;
        commonIcon.UpdateIcon(reward.GetThumbPath(), reward.GetIdValue(), (int)reward.RewardType, reward.Rarity, false).Forget();
        bool hasStars = reward.RewardType is ReportListItemModel.RewardItemType.Chara or ReportListItemModel.RewardItemType.Equipment;
        commonIcon.UpdateRarity(hasStars ? reward.Rarity : 0, hasStars ? 5 : 0);
        commonIcon.UpdateCountText($"{reward.RewardCount}");
    }

    public override void Dispose()
    {
        base.Dispose();
        commonIcon.Dispose();
    }
}
