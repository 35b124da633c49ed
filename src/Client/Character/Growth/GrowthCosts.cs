namespace VEM.Character;

/// <summary>Turns the costs of growth steps into the items that a cost list shows.</summary>
static class GrowthCosts
{
    /// <summary>
    /// Returns each item once, with its total count. An item that isn't among the materials can't be shown, and is left out.
    /// </summary>
    public static ItemModel[] Of(IEnumerable<GrowthCostItemEntity> costs, IEnumerable<MaterialEntity> materials) =>
        [
            .. from cost in costs
            group cost.cost_count by cost.item_id into same
            join material in materials on same.Key equals material.item_id
            select Of(material, same.Sum()),
        ];

    public static bool CanPay(IEnumerable<ItemModel> cost) => cost.All(item => item.GetHaveCount() >= item.GetCountValue());

    static ItemModel Of(MaterialEntity material, int count)
    {
        var item = new ItemModel();
        item.SetTypeValue((int)RewardType.Item).SetIdValue(material.item_id).SetPathValue(material.illust_id);
        item.SetNameValue(material.item_name).SetDetailValue(material.detail).SetRarityValue(material.rarity);
        item.SetCount(count).SetHaveCount(material.have_count);
        return item;
    }
}
