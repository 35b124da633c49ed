namespace VEM.Character;

/// <summary>Converts the cost of a sister's skill into the items that a cost list shows.</summary>
static class SisterCosts
{
    public static ItemModel[] Of(SisterCostItemData[]? costs) => [.. (costs ?? []).Select(Of)];

    static ItemModel Of(SisterCostItemData cost)
    {
        var item = new ItemModel();
        item.SetIdValue(cost.item_id)
            .SetNameValue(cost.item_name)
            .SetDetailValue(cost.detail)
            .SetRarityValue(cost.rarity)
            .SetPathValue(cost.illust_id)
            .SetTransformed(true);
        item.SetCount(cost.cost_count).SetHaveCount(cost.have_count);
        return item;
    }
}
