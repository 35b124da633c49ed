namespace VEM.Quest;

/// <summary>Scrolls the list of floors, by the player's finger or by itself, and always lets it stop at a floor.</summary>
[FromTemplate]
public sealed class TowerClimb : Component
{
    /// <summary>The distance from one floor to the next.</summary>
    public const float Pitch = 205;
    const float StepSeconds = 0.5f;
    const float SnapSeconds = 0.1f;

    /// <summary>
    /// How long the list must be slower than <see cref="RestSpeed"/> (in floors per second) to count as stopped. A mouse wheel scrolls with
    /// short pauses.
    /// </summary>
    const float RestSeconds = 0.2f;
    const float RestSpeed = 0.9f;

    readonly Subject<int> onArrive = new();
    readonly Subject<Unit> onLeave = new();
    int top = 1;
    float last = 1;
    float rested;
    (float From, int To, float Seconds, float Gone)? glide;

    ListView floors = null!;

    ScrollArea Scroll => floors.GetScrollRect();

    public Observable<int> OnArrive => onArrive;
    public Observable<Unit> OnLeave => onLeave;
    public bool IsMoving { get; private set; }
    public IEnumerable<FinisQuestListItemView> Rows => floors.GetItemViews().Cast<FinisQuestListItemView>();

    /// <summary>The number of the floor that the player is looking at, with a fraction if the list is between two floors.</summary>
    public float Height
    {
        get => 1 + Scroll.VerticalPosition * (top - 1);
        private set => Scroll.VerticalPosition = top > 1 ? (value - 1) / (top - 1) : 1;
    }

    /// <summary>The height as a share, from 0 on the ground to 1 at the top.</summary>
    public float Share => Math.Clamp((Height - 1) / Math.Max(1, top - 1), 0, 1);

    /// <param name="rows">The floors, highest first.</param>
    public void Show(IListModel rows, int floor)
    {
        top = rows.ListItems.Count;
        floors.Initialize(rows);
        Scroll.Sensitivity = Pitch / ScrollArea.StepsANotch;
        Height = floor;
        last = floor;
        glide = null;
        IsMoving = false;
        floors.UpdateItemViews(forceRepaint: true, vNSave: false, vN: 1);
    }

    public Task GlideTo(int floor, CancellationToken stop)
    {
        Glide(Math.Clamp(floor, 1, top), StepSeconds);
        return Clock.Until(() => !IsMoving, stop);
    }

    void Glide(int floor, float seconds)
    {
        Leave();
        glide = (Height, floor, seconds, 0);
    }

    void Leave()
    {
        if (!IsMoving)
            onLeave.OnNext(Unit.Default);
        IsMoving = true;
    }

    protected override void Update()
    {
        if (glide is { } way && !Scroll.IsDragging)
            GoOn(way with { Gone = way.Gone + Clock.RealDelta });
        else
            FollowHand();
        last = Height;
    }

    void GoOn((float From, int To, float Seconds, float Gone) way)
    {
        float part = Math.Min(1, way.Gone / way.Seconds);
        Height = float.Lerp(way.From, way.To, part * part * (3 - 2 * part));
        glide = part < 1 ? way : null;
        IsMoving = part < 1;
        if (!IsMoving)
            onArrive.OnNext(way.To);
    }

    void FollowHand()
    {
        glide = null;
        rested += Clock.RealDelta;
        if (Scroll.IsDragging || Math.Abs(Height - last) > Math.Max(0.001f, RestSpeed * Clock.RealDelta))
        {
            rested = 0;
            Leave();
        }
        if (IsMoving && rested >= RestSeconds)
            Glide(Math.Clamp((int)MathF.Round(Height), 1, top), SnapSeconds);
    }
}
