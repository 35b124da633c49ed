namespace VEM.Equipment;

/// <summary>A row of slots for materials, filled from the left. Its events report the index of a slot.</summary>
[FromTemplate]
public sealed class EquipMaterialSlots : Component
{
    List<EquipResonanceCostIconView> costIconViews = [];

    int filled;

    public Observable<int> OnClick => Touched(slot => slot.OnClickIcon);

    /// <summary>Raised once for a double click, because the materials behind the clicked one move up.</summary>
    public Observable<int> OnClickFilled => Touched(slot => slot.OnClickIcon.WithoutDoubles()).Where(place => place < filled);
    public Observable<int> OnHoldFilled => Touched(slot => slot.OnHoldIcon).Where(place => place < filled);

    Observable<int> Touched(Func<EquipResonanceCostIconView, Observable<CustomEventData>> touches) =>
        costIconViews.Select((slot, place) => touches(slot).Select(_ => place)).Merge();

    public void Show(IReadOnlyList<EquipDataModel> entries, int places)
    {
        filled = entries.Count;
        foreach (var (place, slot) in costIconViews.Index())
        {
            slot.Object.SetActive(place < places);
            slot.UpdateView(entries.ElementAtOrDefault(place));
        }
    }
}
