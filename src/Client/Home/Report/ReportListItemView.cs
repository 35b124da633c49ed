namespace VEM.Home;

/// <summary>Something that a report has brought.</summary>
public sealed class ReportListItemView : ListItemViewBase<RewardListItemModel>
{
    [FromTemplate]
    CommonIconView commonIcon = null!;

    protected override void Draw(RewardListItemModel row) => commonIcon.UpdateReward(row.Reward, row.GetIdValue()).Forget();
}
