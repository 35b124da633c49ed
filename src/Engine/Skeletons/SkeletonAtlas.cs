using System.Text.Json;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The pictures of a skeleton: its pages, and the position of each region on them. It owns its pages, except for those that are marked as
/// shared with other skeletons, which are separate assets.
/// </summary>
public sealed class SkeletonAtlas : IDisposable
{
    readonly Texture[] pages;
    readonly Dictionary<string, AtlasRegion> regions = [];
    readonly bool isShared;

    SkeletonAtlas(Texture[] pages, bool isShared) => (this.pages, this.isShared) = (pages, isShared);

    /// <param name="json">The content of the <c>.atlas</c> file.</param>
    /// <param name="loadPage">Returns the picture of a page by its file name.</param>
    public static SkeletonAtlas Read(ReadOnlyMemory<byte> json, Func<string, SKImage> loadPage) =>
        Read(json, (page, _) => new Texture(loadPage(page)));

    /// <summary>The file names of the pages that belong to other assets.</summary>
    internal static string[] SharedPages(ReadOnlyMemory<byte> json)
    {
        using JsonDocument document = JsonDocument.Parse(json);
        return IsShared(document.RootElement) ? [.. PagesOf(document.RootElement)] : [];
    }

    static bool IsShared(JsonElement root) => root.TryGetProperty("shared", out JsonElement shared) && shared.GetBoolean();

    static IEnumerable<string> PagesOf(JsonElement root) => root.GetProperty("pages").EnumerateArray().Select(page => page.GetString()!);

    /// <param name="loadPage">The second argument is whether the page is shared.</param>
    internal static SkeletonAtlas Read(ReadOnlyMemory<byte> json, Func<string, bool, Texture> loadPage)
    {
        using JsonDocument document = JsonDocument.Parse(json);
        JsonElement root = document.RootElement;
        bool isShared = IsShared(root);
        var atlas = new SkeletonAtlas([.. PagesOf(root).Select(page => loadPage(page, isShared))], isShared);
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

    /// <summary>Prepares the pages for a figure that will soon be shown.</summary>
    internal void UploadAhead() => Array.ForEach(pages, page => page.UploadAhead());

    public void Dispose()
    {
        foreach (Texture page in isShared ? [] : pages)
            page.Dispose();
    }
}

/// <param name="Area">The area of the region on its page, in pixels.</param>
internal sealed record AtlasRegion(Texture Page, SKRect Area);
