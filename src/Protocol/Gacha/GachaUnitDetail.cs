/*
 * Requests the units of a gacha; the result inherits its fields from DetailUnitListEntity.
 */
namespace VEM.Network.Domain;

public class GachaUnitDetailRequestEntity : GachaIdRequest, IRequest<GachaUnitDetailListRepository>;

public class GachaUnitDetailListRepository : IResult
{
    public GachaUnitListEntity result = new();
}

public class GachaUnitListEntity : DetailUnitListEntity;
