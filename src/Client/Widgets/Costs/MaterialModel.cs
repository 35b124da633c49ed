namespace VEM.Widgets;

/// <summary>A material that strengthens characters or equipment, and how many of it the player has chosen.</summary>
public sealed class MaterialModel : ModelBase
{
    readonly ReactiveProperty<int> useCount = new(0);

    public ICommonIconModel Icon { get; } = new CommonIconModel();
    public ReadOnlyReactiveProperty<int> UseCount => useCount;

    /// <summary>The effect of one piece, such as the experience that it gives.</summary>
    public int EffValue { get; private set; }

    public int Id => Icon.Item.GetIdValue();

    /// <summary>Whether the player holds enough of the material for its use count.</summary>
    public bool IsHeld => GetHaveCount() >= GetUseCount();

    /// <summary>The data for the icon and for the detail popup.</summary>
    public RewardDetail Detail =>
        new(RewardType.Item, Id)
        {
            Name = Icon.Item.GetNameValue(),
            Detail = Icon.Item.GetDetailValue(),
            IllustId = Icon.Item.GetPathValue(),
            Rarity = Icon.GetRarityValue(),
            HaveCount = GetHaveCount(),
        };

    public static MaterialModel Of(MaterialEntity entity, int useCount = 0)
    {
        var material = new MaterialModel();
        material.InjectData(entity);
        material.SetUseCount(useCount);
        return material;
    }

    /// <summary>Returns the material as an item for a <see cref="CostListView"/>. The use count becomes the count that is needed.</summary>
    public ItemModel AsCost()
    {
        var item = new ItemModel();
        item.Copy((ItemModel)Icon.Item);
        item.SetTypeValue((int)RewardType.Item).SetRarityValue(Icon.GetRarityValue());
        item.SetCount(GetUseCount()).SetHaveCount(GetHaveCount());
        return item;
    }

    public void Spend(int count)
    {
        int left = GetHaveCount() - count;
        ((IOwnModel)Icon.Item).SetCount(left).SetHaveCount(left);
    }

    public void SetUseCount(int value) => useCount.Value = value;

    public int GetUseCount() => useCount.Value;

    public int GetHaveCount() => ((IOwnModel)Icon.Item).GetCountValue();

    public void InjectData(MaterialEntity entity)
    {
        Icon.Item.SetIdValue(entity.item_id)
            .SetThumbTypeValue((int)ItemThumbType.S)
            .SetNameValue(entity.item_name)
            .SetDetailValue(entity.detail)
            .SetPathValue(entity.illust_id);
        Icon.SetRarityValue(entity.rarity);
        ((IOwnModel)Icon.Item).SetCount(entity.have_count).SetHaveCount(entity.have_count);
        EffValue = entity.eff_value;
        useCount.Value = 0;
    }
}
