namespace VEM.Network.Domain;

public class TrophyDetailRequest : IRequest<TrophyDetailRepository>
{
    /// <summary>The same as in the request for the shelf.</summary>
    public string open_id = "";
    public int quest_id;
    public int stage_id;
    public int item_id;
}

public class TrophyDetailRepository : IResult
{
    public TrophyDetailEntity result = new();
}

public class TrophyDetailEntity
{
    public int quest_type;
    public string banner_id = "";
    public int get_star_count;
    public int reached_floor;
    public int max_get_star_count;
    public int max_reached_floor;
    public int score;
    public string ranking = "";
    public TrophyBattleDetailEntity[] battle_detail_list = [];
}

/// <summary>One round of the battle.</summary>
public class TrophyBattleDetailEntity
{
    public int wave_count;
    public TrophyGetScoreDetailEntity[] score_detail = [];
    public TrophyGetClearTeamEntity[] clear_team_list = [];
}

public class TrophyGetScoreDetailEntity
{
    public string condition_text = "";
    public string point = "";
}

public class TrophyGetClearTeamEntity
{
    public UnitEntity[] unit_list = [];
    public SisterEntity[] sister_unit_list = [];
}
