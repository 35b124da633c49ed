using System.Diagnostics;
using System.Reflection;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace VEM.Server;

/// <summary>The pages that the game shows in its web view, from <c>content/World/Pages</c>.</summary>
static class Pages
{
    static readonly Assembly assembly = typeof(Pages).Assembly;

    const string Folder = "World/Pages/";
    const string Kind = ".html";

    /// <summary>The names of all pages: <c>info.index</c> is <c>/api/info/index</c>.</summary>
    public static IEnumerable<string> All =>
        from resource in assembly.GetManifestResourceNames()
        where resource.StartsWith(Folder, StringComparison.Ordinal) && resource.EndsWith(Kind, StringComparison.Ordinal)
        select resource[Folder.Length..^Kind.Length];

    public static async Task Answer(HttpContext context, World world)
    {
        // Clients on computers request the same pages under other names.
        string name = (context.Request.Path.Value ?? "").Trim('/').Replace("api/", "").Replace("clientIndex", "index").Replace('/', '.');
        if (Find(name) is not { } page)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        try
        {
            page = News.Open(world, name, page);
        }
        catch (Exception error) when (UnplayableWorldException.Of(error, world.Options.WorldFile) is not null)
        {
            // With a full disk, the page stays unread but can be read.
            Trace.TraceWarning($"{name}: {error.Message}");
        }
        context.Response.ContentType = "text/html; charset=utf-8";
        await context.Response.Body.WriteAsync(Encoding.UTF8.GetBytes(page));
    }

    static string? Find(string name)
    {
        using Stream? stream = assembly.GetManifestResourceStream($"{Folder}{name}{Kind}");
        if (stream is null)
            return null;
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
