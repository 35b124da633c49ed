namespace VEM.Network.Domain;

public class EquipListRepository : IResult
{
    public EquipListResultEntity result = new();
}

public class EquipListResultEntity
{
    public int max_equip_count;
    public int equip_count_limit;

    /// <summary>The result and the price of one expansion.</summary>
    public int expanded_equip_count;
    public int expanded_cost_currency;

    /// <summary>The number of expansions that are left.</summary>
    public int expanded_count_limit;
    public int sell_select_limit;
    public EquipPartListEntity[] equip_part_list = [];
    public int shop_id;
}

public class EquipPartListEntity
{
    public int equip_part;
    public int equip_count;
    public EquipListEntity[] equip_list = [];
}
