namespace VEM.Network.Domain;

[Endpoint(ApiName.PopuplarityTop)]
public class PopuplarityTopRepository : IResult
{
    public PopuplarityTopEntity result = new();
}

public class PopuplarityTopEntity
{
    public EventScheduleEntity period_data = new();

    /// <summary>From this rank on neither places nor votes are shown.</summary>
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

    /// <summary>The placing from 1; -1 shows a placeholder instead, less shows nothing.</summary>
    public int rank;
    public int is_secret;
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
    public int is_vote;

    /// <summary>The player's own votes.</summary>
    public int individual_vote_count;

    /// <summary>Everybody's votes; -1 and less as for the rank.</summary>
    public int all_vote_count;
}

public class PopuplarityRewardEntity : RewardItemEntity
{
    public int is_get;
    public int max_rarity;

    /// <summary>How many votes the player must have cast.</summary>
    public int need_value;
}
