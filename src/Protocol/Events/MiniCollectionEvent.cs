namespace VEM.Network.Domain;

public class MiniCollectionEventRequest : QuestIdRequest, IRequest<MiniCollectionEventRepository>;

public class MiniCollectionEventRepository : IResult
{
    public MiniCollectionEventEntity result = new();
}

public class MiniCollectionEventEntity : ShopEventTopEntity
{
    public int event_id;
    public int challenge_stage_id;

    /// <summary>The counter word for the item: 0 pieces, 1 persons, 2 times.</summary>
    public int event_item_unit_type;
    public int display_story_button;

    /// <summary>The player's own reward steps that were reached since the last visit.</summary>
    public int[] get_reward_achieved_ids = [];

    /// <summary>The number that the player has collected; <see cref="all_acquisition_count"/>: that of all players.</summary>
    public long acquisition_count;
    public long all_acquisition_count;
    public string all_collection_condition = "";
    public string person_collection_condition = "";
    public string event_item_illust_id = "";
    public NextRewardEntity[] next_reward = [];

    /// <summary>First the player's own series, then that of all players.</summary>
    public EventRewardEntity[] acquisition_reward_list = [];
    public EventTopUnitEntity event_top_unit = new();
}

/// <summary>The next step of a series of rewards.</summary>
public class NextRewardEntity
{
    /// <summary>5 for the player's own series, 6 for that of all players.</summary>
    public int achieved_reward_type;
    public int reward_type;
    public int reward_id;
    public int reward_count;

    /// <summary>How many items are still missing; 0 if there is no further step.</summary>
    public long remain_value;
    public string event_item_illust_id = "";
}
