namespace VEM.Items;

/// <summary>What a thing is: its kind, name and picture.</summary>
public interface IItemModel
{
    ReadOnlyReactiveProperty<int> Id { get; }
    ReadOnlyReactiveProperty<string?> Name { get; }
    ReadOnlyReactiveProperty<string?> Detail { get; }
    ReadOnlyReactiveProperty<int> Type { get; }

    /// <summary>The picture's id, from which the paths are built.</summary>
    ReadOnlyReactiveProperty<string?> Path { get; }
    ReadOnlyReactiveProperty<int> Rarity { get; }
    ReadOnlyReactiveProperty<int> AttrType { get; }
    ReadOnlyReactiveProperty<int> Role { get; }
    ReadOnlyReactiveProperty<int> GroupItemCostCount { get; }
    int ThumbType { get; }

    int GetIdValue();
    string? GetNameValue();
    string? GetDetailValue();
    int GetTypeValue();
    string GetPath();
    string GetRewardPath();
    string? GetPathValue();
    int GetRarityValue();
    int GetAttrTypeValue();
    int GetRoleValue();
    int GetGroupItemCostCount();

    IItemModel SetIdValue(int id);
    IItemModel SetNameValue(string? name);
    IItemModel SetDetailValue(string? detail);
    IItemModel SetTypeValue(int type);
    IItemModel SetPathValue(string? path);
    IItemModel SetThumbTypeValue(int type);
    IItemModel SetRarityValue(int rarity);
    IItemModel SetAttrTypeValue(int type);
    IItemModel SetRoleValue(int role);
    IItemModel SetTransformed(bool trans);
    IItemModel SetGroupItemCostCount(int cost);
}

/// <summary>How much there is of a thing.</summary>
public interface IOwnModel
{
    ReadOnlyReactiveProperty<int> HaveCount { get; }
    ReadOnlyReactiveProperty<int> Count { get; }
    ReadOnlyReactiveProperty<int> Max { get; }

    string GetStringCountAndMax();
    int GetCountValue();

    /// <summary>The count in digits; "" for none.</summary>
    string GetCountText();
    int GetHaveCount();
    int GetMax();

    IOwnModel SetHaveCount(int value);
    IOwnModel SetCount(int count);
    IOwnModel SetMax(int max);
}
