namespace VEM.Battle;

/// <summary>Coloured light on all that is below its object. Unlike a veil or a filter it costs no pixels.</summary>
public sealed class StageLight : Component
{
    const float ChangeSeconds = 0.15f;

    SKColor from;
    float part = 1;

    /// <summary>The colour to which it turns.</summary>
    public SKColor Color
    {
        get;
        set
        {
            if (field != value)
                (field, from, part) = (value, Group.Tint, 0);
        }
    } = SKColors.White;

    CanvasGroup Group => Object.GetOrAdd<CanvasGroup>();

    public static StageLight On(Component lit) => lit.Object.GetOrAdd<StageLight>();

    protected override void Update()
    {
        if (part >= 1)
            return;
        part = Math.Min(part + Clock.Delta / ChangeSeconds, 1);
        Group.Tint = Painter.Mix(from, Color, part);
    }
}
