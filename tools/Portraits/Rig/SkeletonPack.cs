using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>The three files of a skeleton.</summary>
sealed record SkeletonFiles(byte[] Skeleton, byte[] Atlas, byte[] Page);

/// <summary>What a skeleton is made from.</summary>
sealed record SkeletonSource(Figure Figure, Dictionary<string, AnimationRow> Animations, float Density)
{
    public static SkeletonSource Body(CharacterRecipe who)
    {
        Figure figure = FigureArtist.Draw(who);
        return new SkeletonSource(figure, Motions.Of(figure, who), 1.7f);
    }
}

/// <summary>One skeleton in both texture qualities, drawn once when the first of its files is asked for.</summary>
sealed class SkeletonPack
{
    readonly Lazy<SkeletonFiles> high, low;

    public SkeletonPack(string name, Func<SkeletonSource> draw)
    {
        Name = name;
        var source = new Lazy<(SkeletonSource Source, Atlas Atlas)>(() =>
        {
            SkeletonSource drawn = draw();
            return (drawn, Atlas.Pack(drawn.Figure, drawn.Density));
        });
        high = new(() => Build(source.Value.Source, source.Value.Atlas));
        low = new(() => Build(source.Value.Source, source.Value.Atlas.Half()));
    }

    public string Name { get; }

    public SkeletonFiles Files(bool lowQuality) => (lowQuality ? low : high).Value;

    SkeletonFiles Build(SkeletonSource source, Atlas atlas)
    {
        using SKImage page = atlas.Paint();
        SkeletonFile skeleton = Rigger.Rig(Name, source.Figure, atlas, page, source.Animations);
        using SKData png = page.Encode(SKEncodedImageFormat.Png, 100);
        return new SkeletonFiles(skeleton.Write(), atlas.Describe(Name + ".png"), png.ToArray());
    }
}
