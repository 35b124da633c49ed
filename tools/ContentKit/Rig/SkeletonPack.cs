using SkiaSharp;

namespace VEM.ContentBuilding.Rig;

/// <summary>The three files of a skeleton.</summary>
public sealed record SkeletonFiles(byte[] Skeleton, byte[] Atlas, byte[] Page);

/// <summary>What a skeleton is made from.</summary>
/// <param name="Density">The pixels for each unit of the drawing, if all fits on one page.</param>
public sealed record SkeletonSource(Figure Figure, Dictionary<string, AnimationRow> Animations, float Density);

/// <summary>One skeleton, drawn once when the first of its files is asked for.</summary>
/// <param name="sharedPage">The name of the page of several skeletons of one figure, which lies in memory once.</param>
public sealed class SkeletonPack(string name, Func<SkeletonSource> draw, string? sharedPage = null)
{
    readonly Lazy<SkeletonFiles> files = new(() => Build(name, draw(), sharedPage));

    /// <summary>Changes with the code of pen and rig: part of the fingerprint of all that is drawn with them.</summary>
    public static string Code { get; } = CodeFingerprint.Of(typeof(SkeletonPack));

    public string Name => name;

    public SkeletonFiles Files => files.Value;

    /// <param name="folder">With the slash at its end.</param>
    /// <param name="fingerprint">Of the recipe and of the code that draws it.</param>
    public ContentPiece[] Pieces(string folder, string fingerprint) =>
        [
            new($"{folder}{name}_SkeletonData.asset", $"{Code} {fingerprint}", () => Files.Skeleton),
            new($"{folder}{name}.atlas", $"{Code} {fingerprint}", () => Files.Atlas),
            new($"{folder}{sharedPage ?? name}.png", $"{Code} {fingerprint}", () => Files.Page),
        ];

    static SkeletonFiles Build(string name, SkeletonSource source, string? sharedPage)
    {
        Atlas atlas = Atlas.Pack(source.Figure, source.Density);
        using SKImage page = atlas.Paint();
        SkeletonFile skeleton = Rigger.Rig(name, source.Figure, atlas, page, source.Animations);
        return new SkeletonFiles(skeleton.Write(), atlas.Describe($"{sharedPage ?? name}.png", shared: sharedPage is not null), page.Png());
    }
}
