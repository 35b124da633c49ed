namespace VEM.Events;

public sealed class StampedeEventDataModel : EventDataModel
{
    /// <summary>Whether a guerrilla boss has appeared that hasn't been announced yet.</summary>
    public bool IsValidPopup { get; private set; }

    /// <summary>Whether the event opens with the boss's tab, because the sortie screen has announced a boss.</summary>
    public bool IsAnimation { get; set; }
    public int GuerrillaBossGaugePercentage { get; private set; }

    /// <summary>The number of medals that the player has won in this event.</summary>
    public long PersonCollectionCount { get; private set; }
    public EventRewardEntity CollectionRewards { get; private set; } = new();

    /// <summary>The ids of the reward steps whose rewards came with the server's last answer.</summary>
    public int[] ReceivedIds { get; private set; } = [];

    /// <summary>The item that the normal stages cost; null if they are free.</summary>
    public EventItemData? CostItem { get; private set; }

    public void InjectData(StampedeEventTopEntity top)
    {
        Take(top);
        (EventId, TopUnitData) = (top.event_id, new(top.event_top_unit));
        (IsValidPopup, GuerrillaBossGaugePercentage) = (top.valid_popup > 0, top.guerrilla_boss_gauge_percentage);
        (PersonCollectionCount, ReceivedIds) = (top.acquisition_count, top.get_reward_achieved_id_list ?? []);
        CollectionRewards = top.acquisition_reward_list.FirstOrDefault() ?? new();
        CostItem = top
            .stage_data.SelectMany(tab => tab.stage_list, (_, stage) => stage.cost_item_data)
            .Where(cost => cost.item_id > 0)
            .Select(cost => new EventItemData(cost.item_id, cost.illust_id, cost.have_count))
            .FirstOrDefault();
    }
}
