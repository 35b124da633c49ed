namespace VEM.Home;

/// <summary>The backgrounds of the three positions. It also reports the player's swipes, even if they begin on a character.</summary>
[FromTemplate]
public sealed class HomeBackgroundView : Component
{
    const float Distance = 1000;

    /// <summary>How far the background can follow a finger, in units.</summary>
    const float MostShift = 55;

    /// <summary>The backgrounds, by <see cref="HomeScreenPosition"/>.</summary>
    HomeBackgroundElementView[] backgrounds = null!;

    SceneObject backdrop = null!;

    readonly Subject<bool> onDragSubject = new();
    readonly Subject<Unit> onClickSubject = new();
    float dragged;

    /// <summary>The distance from which a drag counts as a swipe, in units.</summary>
    public float Sensibility { get; set; } = 20;

    /// <summary>Raised once for each swipe. True if the finger moves to the left.</summary>
    public Observable<bool> OnDrag => onDragSubject;

    /// <summary>Raised when the background is tapped, but not after a swipe.</summary>
    public Observable<Unit> OnClick => onClickSubject;

    /// <summary>How far the background currently follows the finger, in units.</summary>
    public float Shift { get; private set; }

    public void SubscribeOnTrigger()
    {
        bool isSwiped = false;
        DragTrigger drags = Object.GetOrAdd<DragTrigger>();
        drags.Begin += _ => isSwiped = false;
        drags.End += _ => dragged = 0;
        drags.Drag += pointer =>
        {
            dragged = pointer.Position.X - pointer.PressPosition.X;
            if (isSwiped || Math.Abs(dragged) <= Sensibility)
                return;
            isSwiped = true;
            onDragSubject.OnNext(dragged < 0);
        };
        PressTrigger presses = Object.GetOrAdd<PressTrigger>();
        presses.Down += _ => isSwiped = false;
        presses.Click += _ =>
        {
            if (!isSwiped)
                onClickSubject.OnNext(Unit.Default);
        };
    }

    protected override void Update()
    {
        // The further the finger moves, the less the background follows it.
        float rest = MostShift * MathF.Tanh(dragged / 400) - Shift;
        Shift += Math.Abs(rest) < 0.1f ? rest : rest * (1 - MathF.Exp(-9 * Clock.Delta));
    }

    public Task UpdateBackground(HomeScreenPosition screen, string[] path) => backgrounds[(int)screen].UpdateBackground(path);

    /// <summary>Moves the background of a position into the screen, or out of it.</summary>
    /// <param name="direction">1 moves it to the right, -1 to the left, and 0 switches it without animation.</param>
    public async Task UpdateActivationBackground(HomeScreenPosition position, int direction, bool active)
    {
        SceneObject place = backgrounds[(int)position].Object;
        if (direction == 0)
        {
            place.SetActive(active);
            return;
        }
        float zoom = position == HomeScreenPosition.Center ? 2 : 1;
        ShowBackdrop(true);
        await PlaceMotion.Play(place, active, direction * Distance, zoom, PlaceMotion.Time, Gone);
        ShowBackdrop(false);
    }

    /// <summary>Shows or hides the backdrop, which is visible through the backgrounds while they fade.</summary>
    public void ShowBackdrop(bool isShown) => backdrop.SetActive(isShown);
}
