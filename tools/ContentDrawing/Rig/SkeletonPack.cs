using SkiaSharp;

namespace VEM.ContentBuilding.Rig;

/// <summary>The three files of a skeleton.</summary>
public sealed record SkeletonFiles(byte[] Skeleton, byte[] Atlas, byte[] Page);

/// <summary>What a skeleton is made from.</summary>
/// <param name="Density">Pixels per unit of the drawing. It is reduced if the parts don't fit on one page.</param>
public sealed record SkeletonSource(Figure Figure, Dictionary<string, AnimationRow> Animations, float Density)
{
    /// <summary>Whether others draw the figure too. Otherwise it is disposed of when the skeleton is finished.</summary>
    public bool IsShared { get; init; }
}

/// <summary>The files of one skeleton. It is drawn only once, when the first of them is requested.</summary>
/// <param name="sharedPage">The name of a page that several skeletons of one figure share, so that it is loaded only once.</param>
public sealed class SkeletonPack(string name, Func<SkeletonSource> draw, string? sharedPage = null)
{
    readonly Lazy<SkeletonFiles> files = new(() => Build(name, draw(), sharedPage));

    /// <summary>
    /// Changes with the code that draws and rigs figures. It is part of the fingerprint of everything that uses this code.
    /// </summary>
    public static string Code { get; } = CodeFingerprint.Of(typeof(SkeletonPack));

    public string Name => name;

    public SkeletonFiles Files => files.Value;

    /// <param name="folder">Ends with a slash.</param>
    /// <param name="fingerprint">That of the recipe and of the code that draws it.</param>
    public ContentPiece[] Pieces(string folder, string fingerprint) =>
        [
            new($"{folder}{name}_SkeletonData.asset", $"{Code} {fingerprint}", () => Files.Skeleton),
            new($"{folder}{name}.atlas", $"{Code} {fingerprint}", () => Files.Atlas),
            new($"{folder}{sharedPage ?? name}.png", $"{Code} {fingerprint}", () => Files.Page) { IsDense = true },
        ];

    static SkeletonFiles Build(string name, SkeletonSource source, string? sharedPage)
    {
        using Figure? own = source.IsShared ? null : source.Figure;
        Atlas atlas = Atlas.Pack(source.Figure, source.Density);
        using SKImage page = atlas.Paint();
        SkeletonFile skeleton = Rigger.Rig(name, source.Figure, atlas, page, source.Animations);
        return new SkeletonFiles(skeleton.Write(), atlas.Describe($"{sharedPage ?? name}.png", shared: sharedPage is not null), page.Png());
    }
}
