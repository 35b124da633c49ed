namespace VEM.Missions;

public sealed class PopupTrophyListItemModel(TrophyListEntity trophy, int position) : RewardListItemModel(AsItem(trophy), position)
{
    public bool IsPossession { get; } = trophy.is_possession == 1;
    public string StageClass { get; } = trophy.stage_text;
    public string Score { get; } = trophy.score;

    static RewardDetail AsItem(TrophyListEntity trophy) =>
        new(RewardType.Item, trophy.item_id)
        {
            Name = trophy.name,
            Detail = trophy.detail,
            IllustId = trophy.illust_id,
            Rarity = trophy.rarity,
            HaveCount = trophy.have_count,
        };
}
