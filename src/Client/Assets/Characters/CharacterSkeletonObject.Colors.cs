namespace VEM.Assets;

public sealed partial class CharacterSkeletonObject
{
    static readonly SKColorF unselected = new(0.5f, 0.5f, 0.5f, 1);

    readonly Dictionary<SkeletonGraphic, SKColor> savedTints = [];
    (SKColor From, SKColor To)? cycle;

    IEnumerable<SkeletonGraphic> Shown => Parts.Where(part => part.IsValid && part.Object.ActiveSelf);

    public void SetSelectedColor(bool selected)
    {
        foreach (SkeletonGraphic part in Shown)
            part.Skeleton!.Color = selected ? defualtColor : unselected;
    }

    public void SetAlpha(float alpha)
    {
        foreach (SkeletonGraphic part in Shown)
            part.Skeleton!.Color = part.Skeleton.Color.WithAlpha(alpha);
    }

    /// <summary>
    /// Adds a colour to the character, with its alpha as the strength. Only works in the battle's world, not on a canvas.
    /// </summary>
    public void SetAddColor(SKColor color)
    {
        foreach (SkeletonGraphic part in isGraphic ? [] : Shown)
            part.AddColor = color;
    }

    public void SetColor(SKColor color32)
    {
        if (skeletonUiParts.ElementAtOrDefault((int)SkeletonPart.Body) is { } body)
            body.Color = color32;
    }

    public void SetSkeletonColor(SKColorF color)
    {
        if (BodyPart is { } body)
            body.Skeleton!.Color = color;
    }

    /// <summary>Removes the colour that <see cref="SetAddColor"/> has added.</summary>
    public void ClearOverRideMaterial()
    {
        foreach (SkeletonGraphic part in skeletonWorldParts)
            part.AddColor = default;
    }

    /// <summary>Makes the character's colour pulse between two colours, until <see cref="SetDefaultMaterial"/> restores it.</summary>
    public void SetChageMaterial(SKColor chageColor, SKColor defualtColor)
    {
        foreach (SkeletonGraphic part in skeletonUiParts)
            savedTints.TryAdd(part, part.Tint);
        cycle = (chageColor, defualtColor);
    }

    public void SetDefaultMaterial()
    {
        cycle = null;
        foreach (var (part, tint) in savedTints)
            part.Tint = tint;
        savedTints.Clear();
    }

    public void SetColorChange(SKColor chageColor) => cycle = (chageColor, SKColors.White);

    public void SetDefaultColor()
    {
        cycle = null;
        foreach (SkeletonGraphic part in skeletonUiParts)
            part.Tint = SKColors.White;
    }

    /// <summary>
    /// Returns the colour at a time, in a cycle of three seconds. The cycle begins with the first colour, and shows the second one from 1
    /// to 2 seconds.
    /// </summary>
    internal static SKColor CycleColor(SKColor from, SKColor to, double time)
    {
        float share = Math.Clamp(1.5f - MathF.Abs((float)(time % 3) - 1.5f), 0, 1);
        return new SKColor(
            Between(from.Red, to.Red),
            Between(from.Green, to.Green),
            Between(from.Blue, to.Blue),
            Between(from.Alpha, to.Alpha)
        );

        byte Between(byte a, byte b) => (byte)(a + (b - a) * share);
    }

    protected override void Update()
    {
        if (cycle is not { } colors)
            return;
        SKColor color = CycleColor(colors.From, colors.To, Clock.Now);
        foreach (SkeletonGraphic part in skeletonUiParts)
            part.Tint = color;
    }
}
