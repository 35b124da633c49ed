namespace VEM.Battle;

/// <summary>Tints its object with all children. Unlike an overlay or a filter, it needs no extra drawing.</summary>
public sealed class StageLight : Component
{
    const float ChangeSeconds = 0.15f;

    SKColor from;
    float part = 1;

    /// <summary>The colour to which the light changes.</summary>
    public SKColor Color
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                from = Group.Tint;
                part = 0;
            }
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
