/*
 * Carries the details of one gacha, requested by the inherited gacha_id. GachaJson registers both
 * request and answer, and its IncludeFields option is what brings these public fields into the
 * JSON.
 */
namespace VEM.Network.Domain;

public class GachaDetailRequestEntity : GachaIdRequest, IRequest<GachaDetailRepository>;

public class GachaDetailRepository : IResult
{
    public GachaDetailResultEntity result = new();
}

public class GachaDetailResultEntity
{
    public string detail_url = "";
    public GachaDetailShopDataEntity shop_period_data = new();
    public GachaDetailExtraEntity[] extra_list = [];
    public string gacha_note_text = "";
}

public class GachaDetailShopDataEntity : PeriodEntity;

/// <summary>What a draw at one step gives additionally.</summary>
public class GachaDetailExtraEntity
{
    public int step_count;
    public GachaDetailExtraItemEntity[] item_list = [];
}

/// <summary>
/// Takes its members from GachaExtraEntity, which a draw's result uses as well.
/// </summary>
public class GachaDetailExtraItemEntity : GachaExtraEntity;
