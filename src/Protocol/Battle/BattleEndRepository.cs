namespace VEM.Network.Domain;

public class BattleEndRepository : IResult
{
    public BattleEndResultEntity result = new();
}

public class BattleEndResultEntity
{
    /// <summary>1 won, 2 lost.</summary>
    public int battle_result_type;
    public BattleEndBattleResultDataEntity battle_result_data = new();
}
