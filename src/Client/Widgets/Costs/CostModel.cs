namespace VEM.Widgets;

/// <summary>
/// An item or a currency with which the player pays, for example in an exchange or a gacha. The setters return the model, so that calls can
/// be chained.
/// </summary>
public interface ICostModel
{
    ReadOnlyReactiveProperty<CostType> CostType { get; }
    ReadOnlyReactiveProperty<int> ItemType { get; }
    ReadOnlyReactiveProperty<string> ItemName { get; }

    /// <summary>The amount that the player holds.</summary>
    ReadOnlyReactiveProperty<int> ItemCount { get; }
    ReadOnlyReactiveProperty<string> IllustId { get; }

    /// <summary>The amount that the player's choice would cost.</summary>
    ReadOnlyReactiveProperty<int> UseCost { get; }

    ICostModel SetIdValue(int id);
    ICostModel SetCostTypeValue(CostType costType);
    ICostModel SetItemTypeValue(int itemType);
    ICostModel SetItemNameValue(string itemName);
    ICostModel SetItemCountValue(int itemCount);
    ICostModel SetIllustIdValue(string illustId);
    ICostModel SetUseCost(int useCost);
    void InjectData(CostEntity entity);
    CostType GetCostTypeValue();
    int GetItemTypeValue();
    string GetItemNameValue();
    int GetItemCountValue();
    string GetThumbPath();
    int GetUseCostValue();
    string GetPaidStoneThumbPath();
}

public sealed class CostModel : ModelBase, ICostModel, IListItemModel
{
    const string PaidStonePath = "Assets/AssetBundles/Sprites/Item/S/item_0099001.png";

    readonly ReactiveProperty<int> id = new(0);
    readonly ReactiveProperty<CostType> costType = new(Widgets.CostType.None);
    readonly ReactiveProperty<int> itemType = new(0);
    readonly ReactiveProperty<string> itemName = new("");
    readonly ReactiveProperty<int> itemCount = new(0);
    readonly ReactiveProperty<string> illustId = new("");
    readonly ReactiveProperty<int> useCost = new(0);

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public ReadOnlyReactiveProperty<CostType> CostType => costType;
    public ReadOnlyReactiveProperty<int> ItemType => itemType;
    public ReadOnlyReactiveProperty<string> ItemName => itemName;
    public ReadOnlyReactiveProperty<int> ItemCount => itemCount;
    public ReadOnlyReactiveProperty<string> IllustId => illustId;
    public ReadOnlyReactiveProperty<int> UseCost => useCost;

    public int GetIdValue() => id.Value;

    public CostType GetCostTypeValue() => costType.Value;

    public int GetItemTypeValue() => itemType.Value;

    public string GetItemNameValue() => itemName.Value;

    public int GetItemCountValue() => itemCount.Value;

    public string GetIllustIdValue() => illustId.Value;

    public int GetUseCostValue() => useCost.Value;

    public ICostModel SetIdValue(int id) => Set(this.id, id);

    public ICostModel SetCostTypeValue(CostType costType) => Set(this.costType, costType);

    public ICostModel SetItemTypeValue(int itemType) => Set(this.itemType, itemType);

    public ICostModel SetItemNameValue(string itemName) => Set(this.itemName, itemName);

    public ICostModel SetItemCountValue(int itemCount) => Set(this.itemCount, itemCount);

    public ICostModel SetIllustIdValue(string illustId) => Set(this.illustId, illustId);

    public ICostModel SetUseCost(int useCost) => Set(this.useCost, useCost);

    CostModel Set<T>(ReactiveProperty<T> property, T value)
    {
        property.Value = value;
        return this;
    }

    /// <summary>Copies everything except the amount that the player's choice would cost.</summary>
    public void InjectData(CostEntity entity)
    {
        SetIdValue(entity.item_id);
        SetCostTypeValue((CostType)entity.cost_type);
        SetItemTypeValue(entity.item_type);
        SetItemNameValue(entity.item_name);
        SetItemCountValue(entity.item_count);
        SetIllustIdValue(entity.illust_id);
    }

    /// <summary>Copies everything except the amount that the player's choice would cost.</summary>
    public void Copy(CostModel _model)
    {
        SetIdValue(_model.GetIdValue());
        SetCostTypeValue(_model.GetCostTypeValue());
        SetItemTypeValue(_model.GetItemTypeValue());
        SetItemNameValue(_model.GetItemNameValue());
        SetItemCountValue(_model.GetItemCountValue());
        SetIllustIdValue(_model.GetIllustIdValue());
    }

    public string GetThumbPath() =>
        costType.Value == Widgets.CostType.PaidStone ? PaidStonePath : $"Assets/AssetBundles/Sprites/Item/S/{illustId.Value}.png";

    public string GetPaidStoneThumbPath() => PaidStonePath;
}
