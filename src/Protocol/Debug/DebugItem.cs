/*
 * Lists items with the count that the player has, together with a currency count, and sends
 * requests that carry a count for an item, for the currency or for a present, each answered with
 * only a message.
 */
namespace VEM.Network.Domain;

public class DebugItemListRepository : IResult
{
    public DebugItemListEntity result = new();
}

public class DebugItemListEntity
{
    public DebugItemEntity[] item_list = [];
    /// <summary>
    /// Kept apart from item_list; the request that changes it carries no item_id.
    /// </summary>
    public int currency_count;
}

public class DebugItemEntity
{
    public int item_id;
    public string item_illust_id = "";
    public string item_name = "";
    public int have_count;
}

public class DebugItemCountChangeRequest : IRequest<DebugItemCountChangeRepository>
{
    public int item_id;
    public int count;
}

public class DebugItemCountChangeRepository : DebugMessageRepository;

public class DebugCurrencyCountChangeRequest : IRequest<DebugCurrencyCountChangeRepository>
{
    public int count;
}

public class DebugCurrencyCountChangeRepository : DebugMessageRepository;

public class DebugSendPresentBoxFreeStoneRequest : IRequest<DebugSendPresentBoxFreeStoneRepository>
{
    public int count;
}

public class DebugSendPresentBoxFreeStoneRepository : DebugMessageRepository;
