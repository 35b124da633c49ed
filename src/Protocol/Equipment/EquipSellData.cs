namespace VEM.Network.Domain;

/// <summary>What the sale of a piece yields.</summary>
public class EquipSellData
{
    public int get_currency;
    public int get_coin;
}
