using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace VEM.Tests;

/// <summary>
/// A web server on this machine with the pages that a test gives it. If a page's text is an address, the server redirects there.
/// </summary>
sealed class PageServer : IDisposable
{
    readonly WebApplication app;

    public PageServer()
    {
        // Other methods that create a builder also watch the settings file for changes, and a user may only have 128 such watchers.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls("http://127.0.0.1:0");
        app = builder.Build();
        app.Run(Answer);
        Task.Run(() => app.StartAsync()).Wait();
        Address = app.Urls.Single();
    }

    public string Address { get; }
    public Dictionary<string, string> Pages { get; } = [];
    public List<string> Requests { get; } = [];

    Task Answer(HttpContext context)
    {
        Requests.Add(context.Request.Path + context.Request.QueryString);
        string page = Pages.GetValueOrDefault(context.Request.Path.Value!.TrimStart('/'), "");
        if (page.StartsWith("http"))
            context.Response.Redirect(page);
        return context.Response.WriteAsync(page);
    }

    public void Dispose() => Task.Run(async () => await app.DisposeAsync()).Wait();
}
