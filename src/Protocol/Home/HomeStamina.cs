namespace VEM.Network.Domain;

public class HomeStaminaDataRepository : IResult
{
    public HomeStaminaDataResultEntity result = new();
}

public class HomeStaminaDataResultEntity
{
    public int paid_stone_count;
    public int free_stone_count;
    public int is_stamina_recovery_max;
    public HomeStaminaMaterial[] mtrl_list = [];
    public StoneCostDataEntity stone_cost_data = new();
}

/// <summary>One way to refill stamina.</summary>
public class HomeStaminaMaterial
{
    /// <summary>1 an item, 2 stones.</summary>
    public int stamina_recovery_type;
    public int item_id;
    public string item_name = "";
    public int rarity;
    public string illust_id = "";
    public int have_count;
    public int cost_count;

    /// <summary>How much stamina one recovery restores.</summary>
    public int eff_value;

    /// <summary>How many recoveries the player can currently choose.</summary>
    public int select_limit;

    /// <summary>The number of previous recoveries, on which the price of the next one depends.</summary>
    public int recovery_count;

    /// <summary>-1 for no limit.</summary>
    public int remain_recovery_count;
    public string detail = "";
}

/// <summary>The price of further recoveries in stones.</summary>
public class StoneCostDataEntity
{
    /// <summary>-1 for no limit.</summary>
    public int recovery_count_limit;

    /// <summary>The last entry also applies to all later recoveries.</summary>
    public StoneCostDetailEntity[] cost_detail_list = [];
}

public class StoneCostDetailEntity
{
    public int recovery_count;
    public int cost_count;
    public int eff_value;
}

public class HomeStaminaRecoveryRequestEntity : IRequest<HomeStaminaRecoveryRepository>
{
    public int stamina_recovery_type;
    public int item_id;
    public int recovery_count;
}

/// <summary>The new stamina is in the envelope.</summary>
public class HomeStaminaRecoveryRepository : EmptyRepository;
