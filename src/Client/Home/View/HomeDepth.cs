namespace VEM.Home;

/// <summary>Shifts its object as the home screen sways and as the player drags: what is near goes further than what is far.</summary>
public sealed class HomeDepth : Component
{
    /// <summary>How far things sway by themselves, in units, and in how many seconds. The background stands still: it costs most.</summary>
    const float Sway = 8;
    const float SwayTime = 13;

    HomeView view = null!;
    Vector3 rest;

    /// <summary>How far it goes, compared with the background.</summary>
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
