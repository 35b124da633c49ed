namespace VEM.Quest;

/// <summary>One price.</summary>
/// <param name="stoneCost">The price.</param>
/// <param name="costCount">The purchases that it holds for.</param>
/// <param name="isLine">Whether a line parts it from the next row.</param>
public sealed class PopupStaminaRecoveryStoneCostListItemModel(string stoneCost, string costCount, bool isLine) : IListItemModel
{
    readonly ReactiveProperty<int> id = new();

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public string StoneCost => stoneCost;
    public string CostCount => costCount;
    public bool IsLine => isLine;

    public int GetIdValue() => id.Value;

    public void Dispose() => id.Dispose();
}
