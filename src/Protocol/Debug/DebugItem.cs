namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugItemList)]
public class DebugItemListRepository : IResult
{
    public DebugItemListEntity result = new();
}

public class DebugItemListEntity
{
    public DebugItemEntity[] item_list = [];
    public int currency_count;
}

public class DebugItemEntity
{
    public int item_id;
    public string item_illust_id = "";
    public string item_name = "";
    public int have_count;
}

[Endpoint(ApiName.DebugItemCountChange)]
public class DebugItemCountChangeRequest : IRequest<DebugItemCountChangeRepository>
{
    public int item_id;
    public int count;
}

[Endpoint(ApiName.DebugItemCountChange)]
public class DebugItemCountChangeRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugCurrencyCountChange)]
public class DebugCurrencyCountChangeRequest : IRequest<DebugCurrencyCountChangeRepository>
{
    public int count;
}

[Endpoint(ApiName.DebugCurrencyCountChange)]
public class DebugCurrencyCountChangeRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugSendFreeStone)]
public class DebugSendPresentBoxFreeStoneRequest : IRequest<DebugSendPresentBoxFreeStoneRepository>
{
    public int count;
}

[Endpoint(ApiName.DebugSendFreeStone)]
public class DebugSendPresentBoxFreeStoneRepository : DebugMessageRepository;
