namespace VEM.Network.Domain;

public class BattleStartRepository : IResult
{
    public BattleStartResultEntity result = new();
}
