namespace VEM.Network.Domain;

public class PopuplarityTopRepository : IResult
{
    public PopuplarityTopEntity result = new();
}

public class PopuplarityTopEntity
{
    public EventScheduleEntity period_data = new();

    /// <summary>From this rank on, ranks and votes are not shown.</summary>
    public int popularity_vote_secret_worst_rank;
    public PopuplarityUnitDataEntity[] unit_list = [];

    /// <summary>The vote tickets.</summary>
    public EventCostItemEntity vote_item_data = new();
    public int total_individual_vote_count;
    public PopuplarityRewardEntity[] reward_list = [];
}

public class PopuplarityUnitDataEntity
{
    public int character_id;
    public int unit_id;
    public string character_name = "";
    public string unit_name = "";

    /// <summary>The rank from 1. -1 shows a placeholder, and lower values show nothing.</summary>
    public int rank;
    public int is_secret;
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
    public int is_vote;

    /// <summary>The player's own votes.</summary>
    public int individual_vote_count;

    /// <summary>The votes of all players. Negative values are the same as for the rank.</summary>
    public int all_vote_count;
}

public class PopuplarityRewardEntity : RewardItemEntity
{
    public int is_get;
    public int max_rarity;

    /// <summary>The number of votes that the player needs.</summary>
    public int need_value;
}
