namespace VEM.Network.Domain;

/// <summary>Battle values of a character or an enemy.</summary>
public class StatusEntity
{
    public long hp;
    public int init_ex_gauge;
    public int max_ex_gauge;
    public int min_wt;
    public int max_wt;
    public int attack;

    /// <summary>Hundredths of a percent.</summary>
    public int critical;
    public int ex_gauge_rate;
    public int weight;
}

public class UnitStatusEntity
{
    /// <summary>The values at the character's level.</summary>
    public StatusEntity base_data = new();

    /// <summary>The bonus of the love level.</summary>
    public StatusEntity add_love_lv = new();
}

/// <summary>The values without equipment, to which the enchants are relative.</summary>
public class UnitBaseStatusDataEntity
{
    public UnitBaseStatusEntity base_data = new();
}

public class UnitBaseStatusEntity
{
    public int hp;
    public int init_ex_gauge;
    public int max_ex_gauge;
    public int min_wt;
    public int max_wt;
    public int attack;
    public int critical;
    public int ex_gauge_rate;
}

/// <summary>Resistances of a character or an enemy.</summary>
public class UnitResistData
{
    public int poison;
    public int paralysis;
    public int confusion;
    public int atrophy;
    public int seal;
    public int burn;
    public int flostbite;
}
