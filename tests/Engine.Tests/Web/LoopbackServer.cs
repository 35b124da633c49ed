using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace VEM.Engine.Tests;

/// <summary>A real web server on this machine. The test decides what it answers.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly WebApplication app;

    public LoopbackServer(RequestDelegate answer)
    {
        // Other methods that create a builder also watch the settings file for changes, and a user may only have 128 such watchers.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls("http://127.0.0.1:0");
        app = builder.Build();
        app.Run(async context =>
        {
            Requests.Enqueue(context.Request.Path + (context.Request.Headers.Range is { Count: > 0 } range ? " " + range : ""));
            await answer(context);
        });
        app.StartAsync().Wait();
        Address = app.Urls.Single();
    }

    public string Address { get; }

    /// <summary>The path and the range of every request so far.</summary>
    public ConcurrentQueue<string> Requests { get; } = new();

    public void Dispose() => app.DisposeAsync().AsTask().Wait();
}
