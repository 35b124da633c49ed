namespace VEM.Network.Domain;

/// <summary>Reports how a battle ended.</summary>
public class BattleEndRequestEntity : IRequest<BattleEndRepository>
{
    public int is_retire;

    /// <summary>Whether the battle was played for a score.</summary>
    public int is_score_result;
    public BattleEndBattleDataEntity battle_data = new();
}
