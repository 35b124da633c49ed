namespace VEM.Widgets;

/// <summary>Shows the items that an action costs. Rows are created when they are first needed, and reused.</summary>
public sealed class CostListView : Component
{
    readonly List<StrengthenCostItemView> rows = [];
    readonly Subject<RewardDetail> onClickItem = new();

    [FromTemplate]
    Template itemTemplate = null!;

    /// <summary>Raised when an item is tapped, with the data for its detail popup.</summary>
    public Observable<RewardDetail> OnClickItem => onClickItem.TakeUntil(Gone);

    /// <param name="cost">The items, each with the count that is needed and the count that is held.</param>
    public void Show(IReadOnlyList<ItemModel> cost)
    {
        while (rows.Count < cost.Count)
            rows.Add(MakeRow());
        foreach ((int index, StrengthenCostItemView row) in rows.Index())
        {
            row.Object.SetActive(index < cost.Count);
            if (index < cost.Count)
                row.UpdateView(cost[index]);
        }
    }

    /// <param name="cost">The materials. Their use counts are the counts that are needed.</param>
    public void Show(IEnumerable<MaterialModel> cost) => Show([.. cost.Select(material => material.AsCost())]);

    StrengthenCostItemView MakeRow()
    {
        var row = itemTemplate.Instantiate<StrengthenCostItemView>(Object);
        row.Initialize();
        row.OnClickItemIcon.Subscribe(onClickItem.OnNext);
        return row;
    }
}
