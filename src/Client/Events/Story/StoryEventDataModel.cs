namespace VEM.Events;

public sealed class StoryEventDataModel : EventDataModel
{
    public IReadOnlyList<EventItemData> EventItemList { get; private set; } = [];
    public EventItemData BossTicketData { get; private set; } = new(new CostItemDataEntity());

    /// <summary>Other events whose stories have just been unlocked.</summary>
    public UnlockEventBannerEntity[] UnlockEventBannerList { get; private set; } = [];

    public StoryEventTab Tab => (StoryEventTab)CurrentTab;

    public void InjectData(StoryEventTopEntity top)
    {
        Take(top);
        (EventId, TopUnitData) = (top.event_id, new(top.event_top_unit));
        EventItemList = [.. top.event_item_data_list.Select(item => new EventItemData(item))];
        (BossTicketData, UnlockEventBannerList) = (new(top.boss_ticket_data), top.unlock_adv_group_list);
    }

    public void Receive(RewardItemEntity[] rewards)
    {
        foreach (EventItemData item in EventItemList.Append(BossTicketData))
            item.Receive(rewards);
    }
}
