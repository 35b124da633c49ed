namespace VEM.Widgets;

/// <summary>The items that a step takes. Its rows are made when they are first needed, and each is wired once.</summary>
public sealed class CostListView : Component
{
    readonly List<StrengthenCostItemView> rows = [];
    readonly Subject<RewardDetail> onClickItem = new();

    [FromTemplate]
    Template itemTemplate = null!;

    /// <summary>The tapped item as its detail shows it.</summary>
    public Observable<RewardDetail> OnClickItem => onClickItem.TakeUntil(Gone);

    /// <param name="cost">Each with the count that is needed, and with the count that is held.</param>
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

    /// <param name="cost">Their use counts are what is needed.</param>
    public void Show(IEnumerable<MaterialModel> cost) => Show([.. cost.Select(material => material.AsCost())]);

    StrengthenCostItemView MakeRow()
    {
        var row = itemTemplate.Instantiate<StrengthenCostItemView>(Object);
        row.Initialize();
        row.OnClickItemIcon.Subscribe(onClickItem.OnNext);
        return row;
    }
}
