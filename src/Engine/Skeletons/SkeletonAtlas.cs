using System.Text.Json;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The pictures of a skeleton: its pages, and where on them each region lies. It owns the pages.</summary>
public sealed class SkeletonAtlas : IDisposable
{
    readonly Texture[] pages;
    readonly Dictionary<string, AtlasRegion> regions = [];

    SkeletonAtlas(Texture[] pages) => this.pages = pages;

    /// <param name="json">The content of the <c>.atlas</c> file.</param>
    /// <param name="loadPage">Gives the picture of a page by its file name.</param>
    public static SkeletonAtlas Read(ReadOnlyMemory<byte> json, Func<string, SKImage> loadPage) =>
        Read(json, page => new Texture(loadPage(page)));

    internal static SkeletonAtlas Read(ReadOnlyMemory<byte> json, Func<string, Texture> loadPage)
    {
        using JsonDocument document = JsonDocument.Parse(json);
        JsonElement root = document.RootElement;
        var atlas = new SkeletonAtlas([.. root.GetProperty("pages").EnumerateArray().Select(page => loadPage(page.GetString()!))]);
        foreach (JsonProperty region in root.GetProperty("regions").EnumerateObject())
        {
            JsonElement place = region.Value;
            var area = SKRect.Create(
                place.GetProperty("x").GetSingle(),
                place.GetProperty("y").GetSingle(),
                place.GetProperty("width").GetSingle(),
                place.GetProperty("height").GetSingle()
            );
            int page = place.TryGetProperty("page", out JsonElement number) ? number.GetInt32() : 0;
            atlas.regions.Add(region.Name, new AtlasRegion(atlas.pages[page], area));
        }
        return atlas;
    }

    internal AtlasRegion Find(string region) =>
        regions.TryGetValue(region, out AtlasRegion? found)
            ? found
            : throw new InvalidDataException($"The atlas has no region '{region}'.");

    public void Dispose()
    {
        foreach (Texture page in pages)
            page.Dispose();
    }
}

/// <param name="Area">The region's place on its page, in pixels.</param>
internal sealed record AtlasRegion(Texture Page, SKRect Area);
