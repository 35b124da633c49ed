using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace VEM.Server;

/// <summary>Hands out the catalogue and the bundles that the content build wrote.</summary>
public static partial class ContentFiles
{
    /// <summary>The address below which clients ask for content.</summary>
    public const string Address = "/content";

    /// <param name="folder">The content build's folder of bundles.</param>
    public static void MapContent(this IEndpointRouteBuilder endpoints, string folder)
    {
        string root = Path.GetFullPath(folder);
        endpoints.MapGet(Address + "/{**file}", (string file) => Answer(root, file));
    }

    static IResult Answer(string root, string file)
    {
        string path = Path.Combine(root, file);
        if (!Known().IsMatch(file) || !File.Exists(path))
            return Results.NotFound();
        return Results.File(path, "application/octet-stream", enableRangeProcessing: true);
    }

    /// <summary>Only names as the content build gives them, so that no request leaves the folder.</summary>
    [GeneratedRegex(@"^(catalogue\.(bin|hash)|[A-Za-z0-9_-]+/[A-Za-z0-9_-]+\.bundle)\z")]
    private static partial Regex Known();
}
