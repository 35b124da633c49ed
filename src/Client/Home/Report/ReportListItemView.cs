/*
 * Draws a reward row by handing its reward and id to the common icon, without awaiting the result.
 */
namespace VEM.Home;

/// <summary>A reward of an activity report.</summary>
[FromTemplate]
public sealed class ReportListItemView : ListItemViewBase<RewardListItemModel>
{
    CommonIconView commonIcon = null!;

    protected override void Draw(RewardListItemModel row) => commonIcon.UpdateReward(row.Reward, row.GetIdValue()).Forget();
}
