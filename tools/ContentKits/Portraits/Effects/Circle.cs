namespace VEM.ContentBuilding.Portraits;

/// <summary>The circle of light that rotates behind some characters.</summary>
static class Circle
{
    const float Turn = 24;
    static readonly SKPoint middle = new(0, 330);

    public static SkeletonSource Draw(CharacterRecipe who)
    {
        AttributeColors colors = AttributeColors.Of(who.Attribute);
        var figure = new Figure { Bottom = 4000 };
        figure.Bone("root", null, new SKPoint(0, 1000));
        figure.Bone("circle", "root", middle);
        figure.Draw(new("aura", "root") { Blend = "screen", Soft = true }, s =>
            s.Glow(middle.X, middle.Y, 420, 420, colors.Light.Alpha(0.5f))
        );
        figure.Draw(new("emblem", "circle") { Blend = "screen" }, s =>
            Card.Emblem(s.Placed(middle.X, middle.Y, 1.75f, 1.75f), who, colors)
        );
        return new SkeletonSource(
            figure,
            new() { ["wait"] = new(Turn) { Bones = new() { ["circle"] = new() { Rotate = [new(0, 0), new(Turn, -360)] } } } },
            1
        );
    }
}
