using System.Reflection;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace VEM.Server;

/// <summary>The pages that the game shows in its web view; their texts stand in <c>content/World/Pages</c>.</summary>
static class Pages
{
    static readonly Assembly assembly = typeof(Pages).Assembly;

    public static async Task Answer(HttpContext context)
    {
        string path = context.Request.Path.Value ?? "";
        if (Find(path) is not { } page)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        context.Response.ContentType = "text/html; charset=utf-8";
        await context.Response.Body.WriteAsync(Encoding.UTF8.GetBytes(page));
    }

    /// <summary>The page's text by the last words of its path: <c>/api/info/index</c> is <c>info.index.html</c>.</summary>
    static string? Find(string path)
    {
        // Clients on computers ask for the same pages under names of their own.
        string name = path.Trim('/').Replace("api/", "").Replace("clientIndex", "index").Replace('/', '.');
        using Stream? stream = assembly.GetManifestResourceStream($"World/Pages/{name}.html");
        if (stream is null)
            return null;
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
