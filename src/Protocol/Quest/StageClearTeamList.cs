namespace VEM.Network.Domain;

public class StageClearTeamListRequestEntity : IRequest<StageClearTeamListRepository>
{
    public int stage_id;
    public int wave;
}

public class StageClearTeamListRepository : IResult
{
    public StageClearTeamListResultEntity result = new();
}

public class StageClearTeamListResultEntity
{
    public StageClearTeamListEntity[] stage_clear_team_list = [];
}

/// <summary>A team with which another player has cleared the stage.</summary>
public class StageClearTeamListEntity
{
    public int user_rank;
    public int rank;
    public StageClearUnitEntity[] unit_list = [];
    public StageClearSisterEntity[] sister_unit_list = [];
}

/// <summary>A character in another player's team; <see cref="is_have"/>: whether this player also has her.</summary>
public class StageClearUnitEntity : UnitEntity
{
    public int is_have;
}

public class StageClearSisterEntity : SisterEntity
{
    public int is_have;
}
