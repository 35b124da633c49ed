namespace VEM.Events;

/// <summary>The data that the main screen of a world raid shows.</summary>
public sealed class WorldRaidEventDataModel : EventDataModel
{
    /// <summary>
    /// The value of the raid's progress while the first bosses are being unlocked, one after the other. During that time, the gate shows
    /// the latest of them.
    /// </summary>
    const int FirstProgress = 10;

    public WorldRaidEventItemData CostItemData { get; private set; } = new(new());
    public string GateBgId { get; private set; } = "";

    /// <summary>Whether there is news on the map.</summary>
    public bool IsNotice { get; private set; }
    public bool IsViewUnlockLastBoss { get; private set; }
    public bool IsFriendRentalRewardBatch { get; set; }

    /// <summary>
    /// Whether the player has left to choose a character to lend. When the player returns, the popup with the lent characters opens again.
    /// </summary>
    public bool IsOpenRental { get; set; }

    /// <summary>The earnings of a lent character whom the player has just replaced.</summary>
    public RentalUnitRewardReceiveEntity? RentalRewardData { get; set; }

    public void InjectData(WorldRaidEventTopEntity top)
    {
        Take(top);
        BgId = $"{top.event_id}{top.boss_progress_status}";
        GateBgId = top.boss_progress_status == FirstProgress ? $"{top.event_id}{top.latest_released_boss_id}" : BgId;
        ShopId = top.shop_id;
        ShopBatch = top.shop_batch.IsSet();
        GachaId = top.gacha_id;
        (IsNotice, IsViewUnlockLastBoss) = (top.notice_flg.IsSet(), top.is_view_unlock_last_boss.IsSet());
        IsFriendRentalRewardBatch = top.friend_rental_reward_batch.IsSet();
        TopUnitData = top.event_top_unit.unit_id > 0 ? new(top.event_top_unit) : null;
        CostItemData = new(top.cost_item_data);
        Scenarios = [.. top.play_scenario_list.Select(record => new FirstScenarioData(record))];
    }
}
