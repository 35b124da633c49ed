namespace VEM.Network.Domain;

/// <summary>Starts a battle, either a real one or for practice.</summary>
public class BattleStartRequestEntity : IRequest<BattleStartRepository>
{
    /// <summary>The stage's own price.</summary>
    public const int CostTypePrice = 1;

    /// <summary>The item of a challenge stage.</summary>
    public const int CostTypeItem = 2;

    public int quest_id;
    public int stage_id;
    public int team_id;

    /// <summary>The round of a solo raid; 0 for other battles.</summary>
    public int wave_count;

    /// <summary>The factor for the costs and rewards of a subdue event's fight; 0 for other battles.</summary>
    public int boost_setting;

    /// <summary><see cref="CostTypePrice"/> or <see cref="CostTypeItem"/>.</summary>
    public int cost_type = CostTypePrice;
    public BattleStartEquipAutoSell equip_auto_sell_setting = new();
}
