namespace VEM.Network.Domain;

public class SisterListRepository : IResult
{
    public SisterUnitListEntity result = new();
}

public class SisterUnitListEntity
{
    /// <summary>The shop in which sisters are exchanged.</summary>
    public int shop_id;
    public SisterEntity[] sister_unit_list = [];
}

public class RewardSisterDetailRequestEntity : IRequest<RewardSisterDetailRepository>
{
    public int sister_unit_id;
}

public class RewardSisterDetailRepository : IResult
{
    public RewardSisterListEntity result = new();
}

public class RewardSisterListEntity
{
    /// <summary>The sister at level 1, then at maximum growth.</summary>
    public SisterUnitListEntity detail_sister_list = new();
}

public class SisterStrengthenExecRequestEntity : IRequest<SisterStrengthenExecRepository>
{
    public int sister_unit_id;
    public SisterStrengthenEntity[] exec_strengthen_list = [];
}

public class SisterStrengthenEntity
{
    /// <summary>1 the support skill, 2 the active skill, 3 the release of the extra ability.</summary>
    public int strengthen_type;
    public int exec_count;
}

public class SisterStrengthenExecRepository : IResult
{
    public SisterStrengthenExecRtEntity result = new();
}

/// <summary>The sisters after the change.</summary>
public class SisterStrengthenExecRtEntity : SisterUnitListEntity;
