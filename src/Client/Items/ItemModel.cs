/*
 * Keeps the values of one item in reactive properties that other code can watch but changes only
 * through the setters, which return the model so that calls can be chained. The getters read the
 * current value once, without a subscription. The icon's path is not stored: GetPath builds it on
 * each call from the type, the path value, the thumbnail size and the transformed flag. The last
 * two are plain members, so a change to them notifies no subscriber and shows only when the path
 * is asked for again.
 */
namespace VEM.Items;

/// <summary>One thing that the player can receive, spend or hold, with its amount and what its icon needs.</summary>
public class ItemModel : IItemModel, IOwnModel, IDisposable
{
    const string Sprites = "Assets/AssetBundles/Sprites/";

    /// <summary>
    /// The writable properties stay private; the public ones below expose the same objects as
    /// read-only, so a subscriber sees each change made through a setter.
    /// </summary>
    readonly ReactiveProperty<int> id = new();
    readonly ReactiveProperty<string?> name = new();
    readonly ReactiveProperty<string?> detail = new();
    readonly ReactiveProperty<int> type = new();
    readonly ReactiveProperty<string?> path = new();
    readonly ReactiveProperty<int> count = new();
    readonly ReactiveProperty<int> max = new();
    readonly ReactiveProperty<int> rarity = new();
    readonly ReactiveProperty<int> attrType = new();
    readonly ReactiveProperty<int> role = new();
    readonly ReactiveProperty<int> haveCount = new();
    readonly ReactiveProperty<int> groupItemCostCount = new();
    readonly ReactiveProperty<int> isGroupItem = new();
    readonly CharaThumbPattern thumbPattern = CharaThumbPattern.Default;
    bool transformed;
    bool disposed;

    public ReadOnlyReactiveProperty<int> Id => id;
    public ReadOnlyReactiveProperty<string?> Name => name;
    public ReadOnlyReactiveProperty<string?> Detail => detail;
    public ReadOnlyReactiveProperty<int> Type => type;
    public ReadOnlyReactiveProperty<string?> Path => path;
    public ReadOnlyReactiveProperty<int> Rarity => rarity;
    public ReadOnlyReactiveProperty<int> AttrType => attrType;
    public ReadOnlyReactiveProperty<int> Role => role;
    public ReadOnlyReactiveProperty<int> GroupItemCostCount => groupItemCostCount;
    public ReadOnlyReactiveProperty<int> HaveCount => haveCount;
    public ReadOnlyReactiveProperty<int> Count => count;
    public ReadOnlyReactiveProperty<int> Max => max;

    /// <summary>Above 0 for an item whose contents are chosen when it is used.</summary>
    public ReadOnlyReactiveProperty<int> IsGroupItem => isGroupItem;
    public int ThumbType { get; private set; } = (int)ItemThumbType.L;

    /// <summary>
    /// Ends the file name of a character's or a sister's picture. The digit equals the number of
    /// the enum value: Default gives "1", Type_1 gives "2".
    /// </summary>
    string Pattern => thumbPattern == CharaThumbPattern.Type_1 ? "2" : "1";
    /// <summary>
    /// Used only in the file names of characters; a sister's file name has a fixed 2 in its place.
    /// </summary>
    string Uniform => transformed ? "2" : "1";

    public int GetIdValue() => id.Value;

    public string? GetNameValue() => name.Value;

    public string? GetDetailValue() => detail.Value;

    public int GetTypeValue() => type.Value;

    public string? GetPathValue() => path.Value;

    public int GetRarityValue() => rarity.Value;

    public int GetAttrTypeValue() => attrType.Value;

    public int GetRoleValue() => role.Value;

    public int GetGroupItemCostCount() => groupItemCostCount.Value;

    public int GetIsGroupItem() => isGroupItem.Value;

    /// <summary>
    /// Pairs the count with the maximum, not with the have count: count 3 and max 10 give "3/10".
    /// </summary>
    public string GetStringCountAndMax() => $"{count.Value}/{max.Value}";

    public int GetCountValue() => count.Value;

    /// <summary>
    /// A count of 0 gives an empty text, so that no "0" is shown; 5 gives "5".
    /// </summary>
    public string GetCountText() => count.Value == 0 ? "" : $"{count.Value}";

    public int GetHaveCount() => haveCount.Value;

    public int GetMax() => max.Value;

    /// <summary>The path of the icon's picture.</summary>
    public string GetPath() => GetPath(path.Value, type.Value, ThumbType, Pattern, Uniform);

    public string GetRewardPath() => GetPath();

    /// <summary>Enemies' portraits lie among the characters' under their plain id; other things have none.</summary>
    public string? GetEnemyPath() => type.Value == (int)ItemType.Chara ? GetPrefix(type.Value, ThumbType) + path.Value + ".png" : null;

    /// <param name="thumbType">1 for the small pictures, any other for the large ones.</param>
    public static string GetPath(string? illstId, int itemType, int thumbType, string sufType, string sufUniform)
    {
        string folder = GetPrefix(itemType, thumbType);
        // With id 101, type Chara, the small size and both suffixes "1", the result is the folder
        // Chara/Thumb_005/S/ followed by chara_101_1_1.png. A null id adds nothing to the name and
        // does not throw.
        return (ItemType)itemType switch
        {
            ItemType.Chara => $"{folder}chara_{illstId}_{sufUniform}_{sufType}.png",
            ItemType.Sister => $"{folder}sd_{illstId}_2_{sufType}.png",
            _ => $"{folder}{illstId}.png",
        };
    }

    /// <summary>The folder of the icons of a kind.</summary>
    public static string GetPrefix(int itemType, int thumbType)
    {
        // Only S selects the small folder, so None and unknown sizes fall back to "L/".
        string size = thumbType == (int)ItemThumbType.S ? "S/" : "L/";
        // Characters and sisters share one folder and differ only in their file names. A type
        // outside the four kinds gets the large item folder even if the small size was asked for.
        return (ItemType)itemType switch
        {
            ItemType.Item => Sprites + "Item/" + size,
            ItemType.Chara or ItemType.Sister => Sprites + "Chara/Thumb_005/" + size,
            ItemType.Equip => Sprites + "Equip/" + size,
            _ => Sprites + "Item/L/",
        };
    }

    public IItemModel SetIdValue(int id) => Set(this.id, id);

    public IItemModel SetNameValue(string? name) => Set(this.name, name);

    public IItemModel SetDetailValue(string? detail) => Set(this.detail, detail);

    public IItemModel SetTypeValue(int type) => Set(this.type, type);

    public IItemModel SetPathValue(string? path) => Set(this.path, path);

    public IItemModel SetRarityValue(int rarity) => Set(this.rarity, rarity);

    public IItemModel SetAttrTypeValue(int type) => Set(attrType, type);

    public IItemModel SetRoleValue(int role) => Set(this.role, role);

    public IItemModel SetGroupItemCostCount(int cost) => Set(groupItemCostCount, cost);

    public IItemModel SetIsGroupItem(int value) => Set(isGroupItem, value);

    public IItemModel SetThumbTypeValue(int type)
    {
        // Takes effect at the next GetPath call, since no property raises a change here.
        ThumbType = type;
        return this;
    }

    public IItemModel SetTransformed(bool trans)
    {
        transformed = trans;
        return this;
    }

    public IOwnModel SetHaveCount(int value) => Set(haveCount, value);

    public IOwnModel SetCount(int count) => Set(this.count, count);

    public IOwnModel SetMax(int max) => Set(this.max, max);

    ItemModel Set<T>(ReactiveProperty<T> property, T value)
    {
        // Setting a value equal to the current one does not notify the subscribers.
        property.Value = value;
        return this;
    }

    /// <summary>Takes over what the other model shows, for a large icon.</summary>
    public void Copy(ItemModel item)
    {
        // The values are read once, so later changes to the other model do not follow. Each setter
        // notifies at once, which means that a subscriber to the id still sees the old name, type
        // and path. The attribute type, role, have count, group values and transformed flag of
        // this model stay as they were.
        SetIdValue(item.GetIdValue());
        SetNameValue(item.GetNameValue());
        SetRarityValue(item.GetRarityValue());
        SetTypeValue(item.GetTypeValue());
        SetPathValue(item.GetPathValue());
        SetThumbTypeValue((int)ItemThumbType.L);
        SetCount(item.GetCountValue());
        SetMax(item.GetMax());
        SetDetailValue(item.GetDetailValue());
    }

    public void Dispose()
    {
        // The flag makes a repeated call return at once.
        if (disposed)
            return;
        disposed = true;
        path.Dispose();
        count.Dispose();
        max.Dispose();
        isGroupItem.Dispose();
        // The class is not sealed, so this also spares a derived class with a finalizer from being
        // finalized after disposal.
        GC.SuppressFinalize(this);
    }
}
