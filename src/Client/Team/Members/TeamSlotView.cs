namespace VEM.Team;

/// <summary>One place of the team. An empty one shows its frame.</summary>
[FromTemplate]
public sealed class TeamSlotView : Component
{
    const float DropTime = 0.3f;
    const float DropScale = 1.45f;

    [FromTemplate]
    public AssigndUnitItemView item { get; private set; } = null!;

    CustomEventView frame = null!;
    SceneObject editedMark = null!;

    /// <summary>The effect for a new member. It plays each time the object becomes active.</summary>
    SceneObject sparkles = null!;

    public Observable<CustomEventData> OnClickEmpty => frame.OnClick.Where(_ => !IsFilled);

    public bool IsFilled => item.Object.ActiveSelf;

    public void Initialize()
    {
        item.Initialize([CustomeEventType.Click, CustomeEventType.Hold, CustomeEventType.Drag]);
        frame.Initialize(CustomeEventType.Click);
    }

    public void Show(RosterEntry? member, bool isEdited)
    {
        editedMark.SetActive(isEdited);
        item.Object.SetActive(member is not null);
        if (member is null)
            item.UpdateBlank();
        else
            item.UpdateView(member);
    }

    /// <summary>Plays the animation of a member that has just joined: its icon drops into the place.</summary>
    public void Welcome()
    {
        GameLoop.Current.Motion.Stop(item.Object);
        UIUtility.Scale(item.Object, DropTime, from: DropScale, to: 1, easeType: Ease.OutBack);
        sparkles.SetActive(true);
    }

    public void Calm() => sparkles.SetActive(false);
}
