namespace VEM.Events;

[FromTemplate]
public sealed class SoloRaidEventRewardListItemView : ListItemViewBase<PopupSoloRaidEventRewardSubListItemModel>
{
    SoloRaidRankPlate plate = null!;
    IconSlots rewards = null!;
    SoloRaidScoreSheet scores = null!;

    public override void Initialize(CustomeEventType[] events) => rewards.Initialize(place => Model?.Tap(place));

    protected override void Draw(PopupSoloRaidEventRewardSubListItemModel row)
    {
        SoloRaidEventRankingRewardEntity band = row.Band;
        plate.UpdateView(band.rank, band.rank_text);
        rewards.Show(band.reward_list, (icon, reward, place) => icon.UpdateReward(RewardDetail.Of(reward), place));
        scores.Object.SetActive(band.rank_text != RankLook.Entry);
        scores.UpdateView(band.wave_score_list, $"{band.wave_score_list.Total()}");
    }
}
