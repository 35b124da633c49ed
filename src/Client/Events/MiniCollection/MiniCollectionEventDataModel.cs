namespace VEM.Events;

public sealed class MiniCollectionEventDataModel : EventDataModel
{
    MiniCollectionEventEntity top = new();

    public bool IsEventStoryBtn => top.display_story_button > 0;
    public int ItemUnitType => top.event_item_unit_type;

    /// <summary>The ids of the player's reward steps whose rewards came with the server's last answer.</summary>
    public int[] ReceivedIds => top.get_reward_achieved_ids ?? [];

    public void InjectData(MiniCollectionEventEntity answer)
    {
        Take(top = answer);
        // This event has no key visual.
        (EventId, StillIllustId) = (top.event_id, "");
        TopUnitData = top.event_top_unit.unit_id > 0 ? new(top.event_top_unit) : null;
    }

    public long CountOf(CollectionRewardsType type) =>
        type == CollectionRewardsType.Person ? top.acquisition_count : top.all_acquisition_count;

    public EventRewardEntity TrackOf(CollectionRewardsType type) => top.acquisition_reward_list.ElementAtOrDefault((int)type) ?? new();

    public EventNextItemRewardModel? NextReward(CollectionRewardsType type) => EventNextItemRewardModel.Of(TrackOf(type), top.next_reward);

    public string GetCatchImagePath() => $"{AssetPath}Catch/event_catch_{EventId}.png";

    /// <summary>
    /// Returns the path of the picture for a count: a single item for the player's own count, and a heap for the count of all players.
    /// </summary>
    public string GetEventItemPath(CollectionRewardsType type) =>
        $"{AssetPath}eventItem/{top.event_item_illust_id}_{(type == CollectionRewardsType.Person ? 'B' : 'A')}.png";
}
