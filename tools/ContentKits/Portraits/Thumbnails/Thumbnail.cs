namespace VEM.ContentBuilding.Portraits;

/// <summary>A crop of the posed figure on a background in her attribute's colours.</summary>
/// <param name="Width">In units of the stage, like all lengths here.</param>
/// <param name="Zoom">The scale of the figure.</param>
/// <param name="FaceX">With <paramref name="FaceY"/>, the position of the middle of the face.</param>
sealed record Thumbnail(int Width, int Height, float Zoom, float FaceX, float FaceY)
{
    public static readonly Thumbnail Tall = new(200, 420, 0.62f, 100, 128),
        Whole = new(200, 420, 0.42f, 100, 104),
        Face = new(160, 160, 0.61f, 80, 85),
        SmallFace = new(96, 96, 0.375f, 48, 51);

    /// <summary>Pixels per unit of the stage.</summary>
    public const float Density = 1.5f;

    // Drawn larger and then scaled down, so that the edges of meshes are smooth too.
    const float RenderDensity = 2 * Density;

    /// <summary>The frame of a card covers so much of a tall picture's upper edge.</summary>
    const float Frame = 12;

    /// <summary>The distance from the middle of the face to the tips of a fox's ears, in units of the figure.</summary>
    const float Ears = 262;

    /// <summary>Shows people whose ears stand up a little smaller and lower in tall pictures, so that their ears aren't cut off.</summary>
    Thumbnail For(CharacterRecipe who)
    {
        if (Height == Width || !who.Accessories.Any(thing => thing is "fox_ears" or "rabbit_ears"))
            return this;
        float zoom = 0.9f * Zoom;
        return this with { Zoom = zoom, FaceY = Frame + Ears * zoom };
    }

    public byte[] Draw(SkeletonPack pack, CharacterRecipe who, string skin) => For(who).Render(pack, who, skin);

    byte[] Render(SkeletonPack pack, CharacterRecipe who, string skin)
    {
        var size = new SKImageInfo((int)(Width * RenderDensity), (int)(Height * RenderDensity));
        using SKSurface surface = SKSurface.Create(size);
        SKCanvas canvas = surface.Canvas;
        canvas.Scale(RenderDensity);
        Ground(canvas, who);
        canvas.Translate(FaceX, FaceY);
        canvas.Scale(Zoom);
        using (var stage = new Stage(pack.Files))
            stage.DrawFace(canvas, skin, 0, "wait", "weapon_0");
        using SKImage large = surface.Snapshot();
        var reduced = new SKImageInfo((int)(Width * Density), (int)(Height * Density));
        using SKSurface small = SKSurface.Create(reduced);
        small.Canvas.DrawImage(large, reduced.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using SKImage image = small.Snapshot();
        return image.Png();
    }

    void Ground(SKCanvas canvas, CharacterRecipe who)
    {
        AttributeColors colors = AttributeColors.Of(who.Attribute);
        var sheet = new Sheet(canvas);
        using SKPath all = sheet.Closed($"0,0! {Width},0! {Width},{Height}! 0,{Height}!");
        sheet.Fill(all, Sheet.Gradient(0, Height, colors.Light, colors.Base, colors.Deep));
        float reach = MathF.Max(Width, Height) * 0.55f;
        sheet.Glow(FaceX, FaceY * 0.9f, reach, reach, SKColors.White.Alpha(0.65f));
        for (int i = 0; i < 9; i++)
        {
            float x = (i * 0.37f + 0.1f) % 1 * Width,
                y = (i * 0.23f + 0.06f) % 1 * Height,
                dot = MathF.Min(Width, Height) / 160f * (0.5f + i % 3 * 0.3f);
            using SKPath sign = Ornaments.Sign(sheet.Placed(x, y, dot, dot, i * 25), who.Dress.Motif);
            sheet.Fill(sign, SKColors.White.Alpha(0.4f));
        }
    }
}
