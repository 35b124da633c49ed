namespace VEM.Home;

/// <summary>Shifts its object as the home screen sways and as the player drags: what is near goes further than what is far.</summary>
public sealed class HomeDepth : Component
{
    HomeView view = null!;
    Vector3 rest;

    /// <summary>How far it goes, compared with the background.</summary>
    public float Near { get; set; } = 1;

    protected override void Awake()
    {
        view = Object.GetInParents<HomeView>()!;
        rest = Place.LocalPosition;
    }

    protected override void LateUpdate() => Place.LocalPosition = rest + new Vector3(view.Shift * Near, 0, 0);
}
