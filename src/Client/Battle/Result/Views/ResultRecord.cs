namespace VEM.Battle;

/// <summary>A theme event's new record, with its trophy.</summary>
[FromTemplate]
public sealed class ResultRecord : Component
{
    TimelinePlayer timeline = null!;
    CommonIconView newRecordTrophy = null!;
    VEMTextLabel score = null!;

    /// <summary>Shows the record. The task ends when everything is visible.</summary>
    public Task Show(BattleEndThemeEventData theme)
    {
        BattleEndTrophyData trophy = theme.trophy_data;
        Object.SetActive(true);
        newRecordTrophy
            .UpdateReward(
                new RewardDetail((RewardType)trophy.item_type, trophy.item_id) { IllustId = trophy.illust_id, Rarity = trophy.rarity },
                id: 0
            )
            .Forget();
        score.SetText($"{theme.score}");
        return timeline.PlayToEnd();
    }
}
