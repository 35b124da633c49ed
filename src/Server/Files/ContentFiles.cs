using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Http;

namespace VEM.Server;

/// <summary>Serves the catalogue and the bundles from the content build.</summary>
public static partial class ContentFiles
{
    /// <summary>The path below which clients request content.</summary>
    public const string Address = "/content";

    /// <param name="folder">The folder with the bundles of the content build.</param>
    /// <param name="file">The path after <see cref="Address"/>.</param>
    public static IResult Answer(string? folder, PathString file)
    {
        if (folder is null || !Known().IsMatch(file.Value ?? ""))
            return Results.NotFound();
        string path = Path.GetFullPath(folder + file.Value);
        return File.Exists(path) ? Results.File(path, "application/octet-stream", enableRangeProcessing: true) : Results.NotFound();
    }

    /// <summary>Only allows the names that the content build uses, so that requests can't access other folders.</summary>
    [GeneratedRegex(@"^/(catalogue\.(bin|hash)|[A-Za-z0-9_-]+/[A-Za-z0-9_-]+\.bundle)\z")]
    private static partial Regex Known();
}
