namespace VEM.Network.Domain;

public class UnitDetailRequestEntity : UnitIdRequest, IRequest<UnitDetailRepository>;

public class UnitDetailRepository : IResult
{
    public UnitEntity result = new();
}

public class ShopUnitDetailRequestEntity : UnitIdRequest, IRequest<ShopUnitDetailRepository>;

public class ShopUnitDetailRepository : IResult
{
    public ShopUnitListEntity result = new();
}

public class QuestRewardCharaDataRequest : UnitIdRequest, IRequest<QuestRewardCharaDataRepository>;

public class QuestRewardCharaDataRepository : IResult
{
    public QuestRewardCharaDataEntity result = new();
}

/// <summary>Characters that the player may not own, for previews before a purchase, a battle or a draw.</summary>
public abstract class DetailUnitListEntity
{
    /// <summary>Two entries for each character: first as obtained, then at maximum growth.</summary>
    public UnitEntity[] detail_unit_list = [];
}

public class ShopUnitListEntity : DetailUnitListEntity;

public class QuestRewardCharaDataEntity : DetailUnitListEntity;
