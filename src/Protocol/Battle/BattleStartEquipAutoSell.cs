namespace VEM.Network.Domain;

/// <summary>Which equipment is sold as soon as a battle yields it.</summary>
public class BattleStartEquipAutoSell
{
    public int equip_auto_sell_flg;
    public int[] rarity_list = [];
    public int[] equip_part_list = [];
}
