/*
 * Wraps an array of unit records as an answer, initially empty.
 */
namespace VEM.Network.Domain;

public class UnitListRepository : IResult
{
    public UnitListEntity result = new();
}

public class UnitListEntity
{
    public UnitEntity[] unit_list = [];
}
