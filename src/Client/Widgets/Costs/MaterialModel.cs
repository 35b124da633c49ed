namespace VEM.Widgets;

/// <summary>A material for growth: what it is, what it does, and how many the player has chosen.</summary>
public sealed class MaterialModel : ModelBase
{
    readonly ReactiveProperty<int> useCount = new(0);

    public ICommonIconModel Icon { get; } = new CommonIconModel();
    public ReadOnlyReactiveProperty<int> UseCount => useCount;

    /// <summary>What one of it gives, such as experience.</summary>
    public int EffValue { get; private set; }

    public int Id => Icon.Item.GetIdValue();

    /// <summary>Whether the player has as many as are to be used.</summary>
    public bool IsHeld => GetHaveCount() >= GetUseCount();

    /// <summary>For its icon and its detail popup.</summary>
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

    /// <summary>As a row of a <see cref="CostListView"/>: the use count is what is needed.</summary>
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
