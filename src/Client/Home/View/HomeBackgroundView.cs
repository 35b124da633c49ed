namespace VEM.Home;

/// <summary>The backgrounds of the three places, and the swipes and taps on them.</summary>
public sealed class HomeBackgroundView : Component, IDisposable
{
    const float Distance = 1000;

    /// <summary>By <see cref="HomeScreenPosition"/>.</summary>
    [FromTemplate]
    HomeBackgroundElementView[] backgrounds = null!;

    /// <summary>The area that takes swipes and taps.</summary>
    [FromTemplate]
    SceneObject trigger = null!;

    readonly Subject<bool> onDragSubject = new();
    readonly Subject<PointerEvent> onClickSubject = new();

    /// <summary>How far a finger goes before it counts as a swipe, in units.</summary>
    public float Sensibility { get; set; } = 20;

    /// <summary>Once for each swipe: whether the finger went to the left.</summary>
    public Observable<bool> OnDrag => onDragSubject;

    /// <summary>Taps that were no swipes.</summary>
    public Observable<PointerEvent> OnClick => onClickSubject;

    public void SubscribeOnTrigger()
    {
        bool isSwiped = false;
        PressTrigger presses = trigger.GetOrAdd<PressTrigger>();
        presses.Down += _ => isSwiped = false;
        presses.Click += pointer =>
        {
            if (!isSwiped)
                onClickSubject.OnNext(pointer);
        };
        trigger.GetOrAdd<DragTrigger>().Drag += pointer =>
        {
            float way = pointer.PressPosition.X - pointer.Position.X;
            if (isSwiped || Math.Abs(way) <= Sensibility)
                return;
            isSwiped = true;
            onDragSubject.OnNext(way > 0);
        };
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
        await PlaceMotion.Play(place, active, direction * Distance, zoom, PlaceMotion.Time, Gone);
    }

    public void Dispose()
    {
        foreach (HomeBackgroundElementView each in backgrounds)
            each.Dispose();
        onDragSubject.OnCompleted();
        onClickSubject.OnCompleted();
    }
}
