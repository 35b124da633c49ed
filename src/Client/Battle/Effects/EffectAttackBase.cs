namespace VEM.Battle;

/// <summary>
/// The root of an effect. It is drawn in units of the stage around the enemy in the middle, decides nothing, and removes itself at
/// its end.
/// </summary>
public sealed class EffectAttackBase : TimelinePlayer
{
    /// <summary>Groups that are put on whoever is struck.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] aims = [];

    /// <summary>Groups that go from the middle to the aim, as far as <see cref="Flight"/> says.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] missiles = [];

    /// <summary>Hidden additions for stronger forms, the strongest first: a unison of five, of three or four, of two.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] hitEffectList = [];

    Vector2 aim;

    /// <summary>It has played to its end. One that is destroyed before that tells nobody.</summary>
    public event Action? OnEffectEnded;

    /// <summary>The light that falls on the ground while it plays.</summary>
    public SKColor Ground { get; set; } = SKColors.White;

    /// <summary>It does good to the player's team: the cards are shown, and the enemies stand in the shade.</summary>
    public bool IsForTeam { get; set; }

    public EffectSignalReciver Signals => Object.GetOrAdd<EffectSignalReciver>();

    public float Flight
    {
        get;
        set
        {
            field = value;
            foreach (SceneObject missile in missiles)
                missile.Place.AnchoredPosition = aim * value;
        }
    }

    /// <param name="point">Measured from the effect's middle.</param>
    public void AimAt(Vector2 point)
    {
        aim = point;
        foreach (SceneObject each in aims)
            each.Place.AnchoredPosition = point;
    }

    public void SetHitEffect(int type) => hitEffectList.ElementAtOrDefault(type)?.SetActive(true);

    protected override void Awake() => Stopped += End;

    void End()
    {
        if (!IsRunning || Time < Duration)
            return;
        Object.Destroy();
        OnEffectEnded?.Invoke();
    }
}
