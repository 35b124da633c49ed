/*
 * Carries the draw rates of a gacha, nested from step to number of draws to rarity to unit. A
 * reader has to walk all four lists to reach the rate of a single unit.
 */
namespace VEM.Network.Domain;

public class GachaRateRequestEntity : GachaIdRequest, IRequest<GachaRateRepository>;

public class GachaRateRepository : IResult
{
    public GachaRateListResultEntity result = new();
}

public class GachaRateListResultEntity
{
    public GachaRateStepEntity[] rate_list = [];
}

public class GachaRateStepEntity
{
    public int step_count;
    public GachaStepByDetails[] step_by_details = [];
}

/// <summary>The rates for one number of draws.</summary>
public class GachaStepByDetails
{
    public int count;
    public GachaCountByDetails[] count_by_details = [];
}

public class GachaCountByDetails
{
    /// <summary>
    /// Stands for the whole group: rarity_rate belongs to the rarity, while each entry of unit_list
    /// has its own rate.
    /// </summary>
    public int rarity;
    public float rarity_rate;
    public GachaRateUnitList[] unit_list = [];
}

public class GachaRateUnitList
{
    public int character_id;
    public int unit_id;
    public string character_name = "";
    public string unit_name = "";
    public int rarity;
    public int unit_illust_id;
    public int pick_up_flg;
    public float rate;
}
