namespace VEM.Network.Domain;

public class WorldRaidEventTicketRecoveryInfoRequest : QuestIdRequest, IRequest<WorldRaidEventTicketRecoveryInfoRepository>;

public class WorldRaidEventTicketRecoveryInfoRepository : IResult
{
    public WorldRaidEventTicketRecoveryEntity result = new();
}

/// <summary>The items that can be exchanged for tickets.</summary>
public class WorldRaidEventTicketRecoveryEntity
{
    public int shop_id;
    public CostEntity[] cost_mtrl_list = [];
    public WorldRaidProductEntity[] product_list = [];
}

public class WorldRaidProductEntity : ProductEntity
{
    /// <summary>The price, which rises with the number of exchanges.</summary>
    public CostDetailData[] cost_detail_list = [];
}
