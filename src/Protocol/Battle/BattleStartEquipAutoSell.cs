namespace VEM.Network.Domain;

/// <summary>The kinds of equipment that are sold as soon as they drop.</summary>
public class BattleStartEquipAutoSell
{
    public int equip_auto_sell_flg;
    public int[] rarity_list = [];
    public int[] equip_part_list = [];
}
