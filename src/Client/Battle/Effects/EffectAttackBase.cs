namespace VEM.Battle;

/// <summary>
/// The root object of an effect. Its coordinates are stage units, counted from the enemy in the middle. The effect doesn't change the
/// fight, and removes itself at the end.
/// </summary>
public sealed class EffectAttackBase : TimelinePlayer
{
    /// <summary>The groups of objects that are shown at the target.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] aims = [];

    /// <summary>The groups of objects that fly from the middle to the target. <see cref="Flight"/> is how far they have come.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] missiles = [];

    /// <summary>
    /// Objects that are only shown in stronger variants of the effect, the strongest first. A unison has three: for five, for three or
    /// four, and for two members.
    /// </summary>
    [FromTemplate(Optional = true)]
    SceneObject[] hitEffectList = [];

    Vector2 aim;

    /// <summary>Called when the effect has played to its end, but not if it is destroyed before.</summary>
    public event Action? OnEffectEnded;

    /// <summary>The colour of the light on the ground during the effect.</summary>
    public SKColor Ground { get; set; } = SKColors.White;

    /// <summary>Whether the effect helps the player's team. If so, the cards are shown and the enemies are darkened.</summary>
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

    /// <param name="point">The position of the target, relative to the middle of the effect.</param>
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
