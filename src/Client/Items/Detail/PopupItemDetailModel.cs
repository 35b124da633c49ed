namespace VEM.Items;

/// <summary>A thing that the player wants to know more about.</summary>
public sealed class PopupItemDetailModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public ItemModel Item { get; private set; } = new();

    /// <summary>Until when it can be used; "" for a thing that stays.</summary>
    public string UsingPeriod { get; private set; } = "";

    /// <param name="item">It stays the caller's.</param>
    public void InjectData(ItemModel item, string usingPeriod = "") => (Item, UsingPeriod) = (item, usingPeriod);
}
