namespace VEM.Equipment;

public sealed class PopupEquipSellAutoSelectView : PopupViewBase
{
    readonly List<FilterGroupView> rows = [];

    [FromTemplate]
    SceneObject rowRoot = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    /// <summary>The row in which a toggle was switched.</summary>
    public Observable<FilterGroupView> OnClickToggle => rows.Select(row => row.OnChange).Merge();

    public void Offer(IEnumerable<FilterGroup> groups)
    {
        foreach (FilterGroup group in groups)
        {
            rows.Add(rowTemplate.Instantiate<FilterGroupView>(rowRoot));
            rows[^1].Offer(group);
        }
    }
}
