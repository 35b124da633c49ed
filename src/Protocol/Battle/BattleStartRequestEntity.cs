namespace VEM.Network.Domain;

/// <summary>Asks for a battle, real or for practice.</summary>
[Endpoint(ApiName.BattleStart)]
[Endpoint(ApiName.MockBattleStart)]
public class BattleStartRequestEntity : IRequest<BattleStartRepository>
{
    public int quest_id;
    public int stage_id;
    public int team_id;

    /// <summary>The round of a solo raid; 0 elsewhere.</summary>
    public int wave_count;

    /// <summary>What a subdue event's fight costs and yields, multiplied; 0 elsewhere.</summary>
    public int boost_setting;

    /// <summary>1 pays the stage's own cost, 2 a challenge item.</summary>
    public int cost_type;
    public BattleStartEquipAutoSell equip_auto_sell_setting = new();
}
