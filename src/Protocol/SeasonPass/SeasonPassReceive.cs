namespace VEM.Network.Domain;

public class SeasonPassGetRequest : IRequest<SeasonPassGetRepository>
{
    public int season_pass_id;

    /// <summary>The points for the step; 0 receives everything that can be received.</summary>
    public int achieved_value;
}

public class SeasonPassGetRepository : IResult
{
    public SeasonPassGetEntity result = new();
}

public class SeasonPassGetEntity
{
    public int is_item_count_limit;
    public int is_convert_chara_piece;
    public int include_condition_7;
    public RewardItemEntity[] reward_list = [];
}
