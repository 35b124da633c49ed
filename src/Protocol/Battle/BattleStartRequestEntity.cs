namespace VEM.Network.Domain;

/// <summary>Starts a battle, either a real one or for practice.</summary>
[Endpoint(ApiName.BattleStart)]
[Endpoint(ApiName.MockBattleStart)]
public class BattleStartRequestEntity : IRequest<BattleStartRepository>
{
    public int quest_id;
    public int stage_id;
    public int team_id;

    /// <summary>The round of a solo raid; 0 for other battles.</summary>
    public int wave_count;

    /// <summary>The factor for the costs and rewards of a subdue event's fight; 0 for other battles.</summary>
    public int boost_setting;

    /// <summary>1 pays the stage's own price, 2 a challenge item.</summary>
    public int cost_type;
    public BattleStartEquipAutoSell equip_auto_sell_setting = new();
}
