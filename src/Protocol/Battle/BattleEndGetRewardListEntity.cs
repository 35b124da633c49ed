namespace VEM.Network.Domain;

public class BattleEndGetRewardListEntity
{
    /// <summary>Given once, for the first clear.</summary>
    public BattleEndDropEntity[] first_only = [];
    public BattleEndDropEntity[] drop = [];
}
