namespace VEM.Network.Domain;

/// <summary>The player's rank and stamina before and after a battle.</summary>
public class BattleEndBattleResultDataUserDataEntity
{
    public BattleEndUserDataEntity before = new();
    public BattleEndUserDataEntity after = new();
}

public class BattleEndUserDataEntity
{
    public int rank;
    public int is_max_rank;
    public int current_exp;
    public int max_exp;
    public int stamina;
    public int max_stamina;
}
