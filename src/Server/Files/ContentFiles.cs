using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Http;

namespace VEM.Server;

/// <summary>Hands out the catalogue and the bundles that the content build wrote.</summary>
public static partial class ContentFiles
{
    /// <summary>The address below which clients ask for content.</summary>
    public const string Address = "/content";

    /// <param name="folder">The content build's folder of bundles.</param>
    /// <param name="file">What follows <see cref="Address"/>.</param>
    public static IResult Answer(string? folder, PathString file)
    {
        if (folder is null || !Known().IsMatch(file.Value ?? ""))
            return Results.NotFound();
        string path = Path.GetFullPath(folder + file.Value);
        return File.Exists(path) ? Results.File(path, "application/octet-stream", enableRangeProcessing: true) : Results.NotFound();
    }

    /// <summary>Only names as the content build gives them, so that no request leaves the folder.</summary>
    [GeneratedRegex(@"^/(catalogue\.(bin|hash)|[A-Za-z0-9_-]+/[A-Za-z0-9_-]+\.bundle)\z")]
    private static partial Regex Known();
}
