namespace VEM.Home;

/// <summary>The backgrounds of the three places. Swipes over it count, also those that begin on a character who stands in it.</summary>
[FromTemplate]
public sealed class HomeBackgroundView : Component
{
    const float Distance = 1000;

    /// <summary>How far it follows a finger, in units.</summary>
    const float MostShift = 55;

    /// <summary>By <see cref="HomeScreenPosition"/>.</summary>
    HomeBackgroundElementView[] backgrounds = null!;

    SceneObject backdrop = null!;

    readonly Subject<bool> onDragSubject = new();
    readonly Subject<Unit> onClickSubject = new();
    float dragged;

    /// <summary>How far a finger goes before it counts as a swipe, in units.</summary>
    public float Sensibility { get; set; } = 20;

    /// <summary>Once for each swipe: whether the finger went to the left.</summary>
    public Observable<bool> OnDrag => onDragSubject;

    /// <summary>A tap that did not become a swipe.</summary>
    public Observable<Unit> OnClick => onClickSubject;

    /// <summary>How far the picture has followed the finger, in units.</summary>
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
        // The further the finger, the less it takes along.
        float rest = MostShift * MathF.Tanh(dragged / 400) - Shift;
        Shift += Math.Abs(rest) < 0.1f ? rest : rest * (1 - MathF.Exp(-9 * Clock.Delta));
    }

    public Task UpdateBackground(HomeScreenPosition screen, string[] path) => backgrounds[(int)screen].UpdateBackground(path);

    /// <summary>Brings a place in or sends it away.</summary>
    /// <param name="direction">1 moves it to the right, -1 to the left; 0 changes it at once.</param>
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

    /// <summary>What shines through the places while they fade.</summary>
    public void ShowBackdrop(bool isShown) => backdrop.SetActive(isShown);
}
