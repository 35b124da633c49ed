namespace VEM.Network.Domain;

[Endpoint(ApiName.BattleStart)]
[Endpoint(ApiName.MockBattleStart)]
public class BattleStartRepository : IResult
{
    public BattleStartResultEntity result = new();
}
