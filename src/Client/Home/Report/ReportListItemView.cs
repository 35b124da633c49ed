namespace VEM.Home;

/// <summary>Something that a report has brought.</summary>
[FromTemplate]
public sealed class ReportListItemView : ListItemViewBase<RewardListItemModel>
{
    CommonIconView commonIcon = null!;

    protected override void Draw(RewardListItemModel row) => commonIcon.UpdateReward(row.Reward, row.GetIdValue()).Forget();
}
