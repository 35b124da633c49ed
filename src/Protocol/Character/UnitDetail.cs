namespace VEM.Network.Domain;

[Endpoint(ApiName.UnitDetail)]
public class UnitDetailRequestEntity : UnitIdRequest, IRequest<UnitDetailRepository>;

[Endpoint(ApiName.UnitDetail)]
public class UnitDetailRepository : IResult
{
    public UnitEntity result = new();
}

[Endpoint(ApiName.ShopUnitDetail)]
public class ShopUnitDetailRequestEntity : UnitIdRequest, IRequest<ShopUnitDetailRepository>;

[Endpoint(ApiName.ShopUnitDetail)]
public class ShopUnitDetailRepository : IResult
{
    public ShopUnitListEntity result = new();
}

[Endpoint(ApiName.QuestRewardChara)]
public class QuestRewardCharaDataRequest : UnitIdRequest, IRequest<QuestRewardCharaDataRepository>;

[Endpoint(ApiName.QuestRewardChara)]
public class QuestRewardCharaDataRepository : IResult
{
    public QuestRewardCharaDataEntity result = new();
}

/// <summary>Characters whom the player may not own, to look at before a purchase, a battle or a draw.</summary>
public abstract class DetailUnitListEntity
{
    /// <summary>Each character twice: as obtained, then at maximum growth.</summary>
    public UnitEntity[] detail_unit_list = [];
}

public class ShopUnitListEntity : DetailUnitListEntity;

public class QuestRewardCharaDataEntity : DetailUnitListEntity;
