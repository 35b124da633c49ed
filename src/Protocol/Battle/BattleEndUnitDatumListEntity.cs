namespace VEM.Network.Domain;

/// <summary>The growth of one character after a battle.</summary>
public class BattleEndUnitDatumListEntity
{
    public int entry_line;
    public BattleEndUnitDatumEntity before = new();
    public BattleEndUnitDatumEntity after = new();
}

public class BattleEndUnitDatumEntity
{
    public int lv;
    public int is_max_lv;
    public int current_exp;
    public int max_exp;
    public int love_lv;
    public int is_max_love_lv;
    public int current_love_exp;
    public int max_love_exp;
}
