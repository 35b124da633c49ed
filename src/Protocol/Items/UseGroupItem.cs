namespace VEM.Network.Domain;

public class UseGroupItemRequest : IRequest<UseGroupItemRepository>
{
    public int item_id;
    public int use_count;
}

public class UseGroupItemRepository : IResult
{
    public UseGroupItemEntity result = new();
}

/// <summary>The contents of an opened pack, and the new state of the warehouse.</summary>
public class UseGroupItemEntity
{
    public RewardItemEntity[] reward_list = [];
    public int is_item_count_limit;
    public int is_convert_chara_piece;
    public WarehouseListEntity[] warehouse_list = [];
}

/// <summary>Opens a pack whose contents the player chooses.</summary>
public class FixSelectGroupItemRequest : IRequest<FixSelectGroupItemRepository>
{
    public int item_id;
    public FixSelectGroupItemContentEntity[] reward_list = [];
}

public class FixSelectGroupItemContentEntity
{
    public int reward_id;
    public int use_count;
}

public class FixSelectGroupItemRepository : IResult
{
    public UseGroupItemEntity result = new();
}
