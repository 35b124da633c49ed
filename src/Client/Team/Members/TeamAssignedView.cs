namespace VEM.Team;

/// <summary>The edited team: its name, its totals and its places. Touches are reported with the number of the place.</summary>
[FromTemplate]
public sealed class TeamAssignedView : Component
{
    /// <summary>The ids of the members at the last update; null when the screen has just opened.</summary>
    int[]? drawn;

    TeamSlotView[] slots = [];
    VEMTextLabel teamNameText = null!;
    RollingNumber power = null!;
    RollingNumber hp = null!;

    /// <summary>The team's power and HP. They are hidden while sisters are chosen.</summary>
    SceneObject totals = null!;

    SceneObject sisterNote = null!;

    /// <summary>
    /// Raised when a member is tapped, once for a double click. Dropping a member on its own place doesn't count as a tap.
    /// </summary>
    public Observable<int> OnClick => ByPlace(item => item.OnClick.Where(touch => touch.PointerEvent?.IsDragging != true).WithoutDoubles());
    public Observable<CustomEventData> OnClickEmpty => slots.Select(slot => slot.OnClickEmpty).Merge();
    public Observable<int> OnHold => ByPlace(item => item.OnHold);
    public Observable<int> OnDragBegin => ByPlace(item => item.OnDragBegin);

    Observable<int> ByPlace(Func<AssigndUnitItemView, Observable<CustomEventData>> touches) =>
        slots.Select((slot, place) => touches(slot.item).Where(_ => slot.IsFilled).Select(_ => place)).Merge();

    /// <summary>Raised with the finger's position while the finger drags the member in this place.</summary>
    public Observable<Vector2> OnDrag(int place) => slots[place].item.OnDrag.Select(touch => touch.Position);

    public Observable<Vector2> OnDragEnd(int place) => slots[place].item.OnDragEnd.Select(touch => touch.Position);

    public void Initialize()
    {
        foreach (TeamSlotView slot in slots)
            slot.Initialize();
    }

    public void Begin(string teamName, UnitType kind)
    {
        drawn = null;
        teamNameText.SetText(teamName);
        totals.SetActive(kind == UnitType.Chara);
        sisterNote.SetActive(kind == UnitType.Sister);
    }

    public void Show(IReadOnlyList<RosterEntry?> members, int? editedPlace)
    {
        foreach (var (place, slot) in slots.Index())
        {
            RosterEntry? member = members.ElementAtOrDefault(place);
            slot.Object.SetActive(place < members.Count);
            slot.Show(member, isEdited: place == editedPlace);
            slot.Calm();
            if (member is not null && drawn?.Contains(member.GetIdValue()) == false)
                slot.Welcome();
        }
        ShowTotal(power, members.OfType<UnitModel>().Sum(unit => unit.Power));
        ShowTotal(hp, members.OfType<UnitModel>().Sum(unit => unit.TeamHp));
        drawn = [.. members.Select(member => member?.GetIdValue() ?? 0)];
    }

    void ShowTotal(RollingNumber total, int value)
    {
        if (drawn is null)
            total.Set(value);
        else
            total.RollTo(value);
    }

    /// <summary>Returns the filled place that covers a point on the screen.</summary>
    public int? MemberAt(Vector2 point) =>
        Array.FindIndex(slots, slot => slot.IsFilled && slot.Place.Covers(point)) is >= 0 and var place ? place : null;

    /// <summary>Returns the place, filled or empty, that covers a point on the screen.</summary>
    public int? PlaceAt(Vector2 point) =>
        Array.FindIndex(slots, slot => slot.Object.IsActive && slot.Place.Covers(point)) is >= 0 and var place ? place : null;

    public bool IsIconComplete() => slots.All(slot => slot.item.IsIconComplete());
}
