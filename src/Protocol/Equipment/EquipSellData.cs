namespace VEM.Network.Domain;

/// <summary>What the player gets for selling a piece.</summary>
public class EquipSellData
{
    public int get_currency;
    public int get_coin;
}
