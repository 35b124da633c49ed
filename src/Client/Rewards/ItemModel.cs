/*
 * Holds one thing's values in reactive properties, so views can follow a value as it changes,
 * while callers that need it once use the plain getters. The properties are exposed read-only, and
 * writes go through setters that return the model, so calls can be chained. GetPath combines the
 * type, the path, the thumb size and the costume flag into a picture path each time it is called.
 * The last two are plain values, so a change to them notifies no subscriber.
 */
namespace VEM.Rewards;

/// <summary>One thing that the player can receive, spend or hold: an item, a character, a piece of equipment or a sister.</summary>
public sealed partial class ItemModel : IItemModel, IOwnModel
{
    readonly ReactiveProperty<int> id = new(0);
    readonly ReactiveProperty<string> name = new("");
    readonly ReactiveProperty<string> detail = new("");
    readonly ReactiveProperty<int> type = new(0);
    readonly ReactiveProperty<string> path = new("");
    readonly ReactiveProperty<int> count = new(0);
    readonly ReactiveProperty<int> max = new(0);
    readonly ReactiveProperty<int> rarity = new(0);
    readonly ReactiveProperty<int> attrType = new(0);
    readonly ReactiveProperty<int> role = new(0);
    readonly ReactiveProperty<int> haveCount = new(0);
    readonly ReactiveProperty<int> groupItemCostCount = new(0);
    readonly ReactiveProperty<int> isGroupItem = new(0);
    /// <summary>
    /// GetPath turns this into the uniform part of a character's file name, "2" if true and "1" if
    /// false. Other types ignore it.
    /// </summary>
    bool transformed;

    public ReadOnlyReactiveProperty<int> Id => id;
    public ReadOnlyReactiveProperty<string> Name => name;
    public ReadOnlyReactiveProperty<string> Detail => detail;
    public ReadOnlyReactiveProperty<int> Type => type;
    public ReadOnlyReactiveProperty<string> Path => path;
    public ReadOnlyReactiveProperty<int> Rarity => rarity;
    public ReadOnlyReactiveProperty<int> AttrType => attrType;
    public ReadOnlyReactiveProperty<int> Role => role;
    public ReadOnlyReactiveProperty<int> GroupItemCostCount => groupItemCostCount;
    public ReadOnlyReactiveProperty<int> HaveCount => haveCount;
    public ReadOnlyReactiveProperty<int> Count => count;
    public ReadOnlyReactiveProperty<int> Max => max;

    /// <summary>Above 0 for an item that contains others.</summary>
    public ReadOnlyReactiveProperty<int> IsGroupItem => isGroupItem;
    /// <summary>
    /// GetPath reads this at the time of the call, so set it before asking for a path. Types
    /// without a folder of their own use the large item folder whatever the size.
    /// </summary>
    public int ThumbType { get; private set; } = (int)ItemThumbType.L;

    public int GetIdValue() => id.Value;

    public string GetNameValue() => name.Value;

    public string GetDetailValue() => detail.Value;

    public int GetTypeValue() => type.Value;

    public string GetPathValue() => path.Value;

    public int GetRarityValue() => rarity.Value;

    public int GetAttrTypeValue() => attrType.Value;

    public int GetRoleValue() => role.Value;

    public int GetGroupItemCostCount() => groupItemCostCount.Value;

    public int GetIsGroupItem() => isGroupItem.Value;

    public int GetCountValue() => count.Value;

    public int GetHaveCount() => haveCount.Value;

    public int GetMax() => max.Value;

    /// <summary>
    /// A count of 0 gives an empty text rather than "0", while 5 gives "5".
    /// </summary>
    public string GetCountText() => count.Value == 0 ? "" : $"{count.Value}";

    public string GetStringCountAndMax() => $"{count.Value}/{max.Value}";

    public IItemModel SetIdValue(int id) => Set(this.id, id);

    public IItemModel SetNameValue(string name) => Set(this.name, name);

    public IItemModel SetDetailValue(string detail) => Set(this.detail, detail);

    public IItemModel SetTypeValue(int type) => Set(this.type, type);

    public IItemModel SetPathValue(string path) => Set(this.path, path);

    public IItemModel SetThumbTypeValue(int type)
    {
        ThumbType = type;
        return this;
    }

    public IItemModel SetRarityValue(int rarity) => Set(this.rarity, rarity);

    public IItemModel SetAttrTypeValue(int type) => Set(attrType, type);

    public IItemModel SetRoleValue(int role) => Set(this.role, role);

    public IItemModel SetTransformed(bool trans)
    {
        transformed = trans;
        return this;
    }

    public IItemModel SetGroupItemCostCount(int cost) => Set(groupItemCostCount, cost);

    /// <summary>
    /// RewardDetail counts a value above 0 as a group item, and also accepts type 90 without this
    /// flag.
    /// </summary>
    public IItemModel SetIsGroupItem(int value) => Set(isGroupItem, value);

    /// <summary>
    /// Returns the model as IOwnModel, unlike the setters above, which decides what can follow in a
    /// chain.
    /// </summary>
    public IOwnModel SetHaveCount(int value) => Set(haveCount, value);

    public IOwnModel SetCount(int count) => Set(this.count, count);

    public IOwnModel SetMax(int max) => Set(this.max, max);

    /// <summary>
    /// Returns the concrete model, so one helper serves the setters of both interfaces.
    /// </summary>
    ItemModel Set<T>(ReactiveProperty<T> property, T value)
    {
        property.Value = value;
        return this;
    }

    /// <summary>
    /// Copies the values of another model, except the attribute, the role and the amount that the player holds. The icon becomes a large
    /// one.
    /// </summary>
    public void Copy(ItemModel item)
    {
        // Each setter publishes at once, so a subscriber can run while later values are still the
        // old ones. The group flag, the group cost and the costume flag keep their previous
        // values.
        SetIdValue(item.GetIdValue());
        SetNameValue(item.GetNameValue());
        SetRarityValue(item.GetRarityValue());
        // The type is written before the path, so a subscriber to the path that calls GetPath
        // already gets the new type's folder.
        SetTypeValue(item.GetTypeValue());
        SetPathValue(item.GetPathValue());
        SetThumbTypeValue((int)ItemThumbType.L);
        SetCount(item.GetCountValue());
        SetMax(item.GetMax());
        SetDetailValue(item.GetDetailValue());
    }

    /// <summary>Ends the subscriptions to the picture and the counts.</summary>
    public void Dispose() => Disposable.Dispose(path, count, max, isGroupItem);
}
