using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>The three files of a skeleton.</summary>
sealed record SkeletonFiles(byte[] Skeleton, byte[] Atlas, byte[] Page);

/// <summary>What a skeleton is made from.</summary>
/// <param name="Density">The pixels for each unit of the drawing, if all fits on one page.</param>
sealed record SkeletonSource(Figure Figure, Dictionary<string, AnimationRow> Animations, float Density)
{
    /// <summary>A figure at its usual size is then drawn pixel for pixel on a screen of 1920 x 1080.</summary>
    const float BodyDensity = 1.5f;

    public static SkeletonSource Body(CharacterRecipe who)
    {
        Figure figure = FigureArtist.Draw(who);
        return new SkeletonSource(figure, Motions.Of(figure, who), BodyDensity);
    }
}

/// <summary>One skeleton, drawn once when the first of its files is asked for.</summary>
sealed class SkeletonPack(string name, Func<SkeletonSource> draw)
{
    readonly Lazy<SkeletonFiles> files = new(() => Build(name, draw()));

    public string Name => name;

    public SkeletonFiles Files => files.Value;

    static SkeletonFiles Build(string name, SkeletonSource source)
    {
        Atlas atlas = Atlas.Pack(source.Figure, source.Density);
        using SKImage page = atlas.Paint();
        SkeletonFile skeleton = Rigger.Rig(name, source.Figure, atlas, page, source.Animations);
        return new SkeletonFiles(skeleton.Write(), atlas.Describe(name + ".png"), page.Png());
    }
}
