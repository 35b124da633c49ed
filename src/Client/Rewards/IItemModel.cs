namespace VEM.Rewards;

/// <summary>
/// An item, a character or a piece of equipment as a screen shows it. The setters return the model, so that calls can be chained.
/// </summary>
public interface IItemModel : IDisposable
{
    ReadOnlyReactiveProperty<int> Id { get; }
    ReadOnlyReactiveProperty<string> Name { get; }
    ReadOnlyReactiveProperty<string> Detail { get; }

    /// <summary>An <see cref="ItemType"/>.</summary>
    ReadOnlyReactiveProperty<int> Type { get; }

    /// <summary>The illustration id from which the paths of the icon are made.</summary>
    ReadOnlyReactiveProperty<string> Path { get; }
    ReadOnlyReactiveProperty<int> Rarity { get; }
    ReadOnlyReactiveProperty<int> AttrType { get; }
    ReadOnlyReactiveProperty<int> Role { get; }
    ReadOnlyReactiveProperty<int> GroupItemCostCount { get; }

    /// <summary>An <see cref="ItemThumbType"/>.</summary>
    int ThumbType { get; }

    int GetIdValue();
    string GetNameValue();
    string GetDetailValue();
    int GetTypeValue();

    /// <summary>Returns the path of the icon's picture.</summary>
    string GetPath();
    string GetRewardPath();
    string GetPathValue();
    int GetRarityValue();
    int GetAttrTypeValue();
    int GetRoleValue();
    int GetGroupItemCostCount();

    IItemModel SetIdValue(int id);
    IItemModel SetNameValue(string name);
    IItemModel SetDetailValue(string detail);
    IItemModel SetTypeValue(int type);
    IItemModel SetPathValue(string path);
    IItemModel SetThumbTypeValue(int type);
    IItemModel SetRarityValue(int rarity);
    IItemModel SetAttrTypeValue(int type);
    IItemModel SetRoleValue(int role);

    /// <summary>Sets whether a character is shown in her second uniform.</summary>
    IItemModel SetTransformed(bool trans);
    IItemModel SetGroupItemCostCount(int cost);
}
