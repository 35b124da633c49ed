namespace VEM.Home;

/// <summary>Gives the home screen depth: near objects sway, and move further than distant ones when the player drags.</summary>
public sealed class HomeDepth : Component
{
    /// <summary>How far objects sway by themselves, in units. The background doesn't sway, because redrawing it costs the most.</summary>
    const float Sway = 8;
    const float SwayTime = 13;

    HomeView view = null!;
    Vector3 rest;

    /// <summary>How far the object moves, as a multiple of the background's movement.</summary>
    public float Near { get; set; } = 1;

    protected override void Awake()
    {
        view = Object.GetInParents<HomeView>()!;
        rest = Place.LocalPosition;
    }

    protected override void LateUpdate()
    {
        float sway = Sway * (float)Math.Sin(Clock.Now / SwayTime * 2 * Math.PI);
        Place.LocalPosition = rest + new Vector3(view.Shift * Near + sway * (Near - 1), 0, 0);
    }
}
