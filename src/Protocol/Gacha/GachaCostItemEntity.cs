namespace VEM.Network.Domain;

/// <summary>An item with which a draw can be paid, and how many the player has.</summary>
public abstract class GachaCostItemEntity
{
    public int cost_type;

    /// <summary>1 free stones, 99 paid stones, other values other items.</summary>
    public int item_type;
    public int item_id;
    public string item_name = "";
    public int item_count;
    public string illust_id = "";
}
