using VEM.Core;
using VEM.Engine;
using VEM.Server;

namespace VEM.Desktop;

/// <summary>Starts the game's server on this machine and tells the client how to speak with it.</summary>
static class LocalServer
{
    public static async Task<GameServer> Start(PlayOptions options)
    {
        GameServer server = await GameServer.Start(
            new ServerOptions
            {
                WorldFile = options.World
                    ?? Path.Combine(Application.DataFolder, options.Start == Server.Start.New ? "world.db" : "seasoned.db"),
                Start = options.Start,
                AllowsDebugDraw = options.AllowsDebugDraw,
                Time = options.Date is { } date ? new ShiftedClock(date) : TimeProvider.System,
                ContentFolder = Path.Combine(options.Build, "bundles"),
            }
        );
        ClientSettings.Current = new ClientSettings
        {
            BaseUrl = server.Address,
            AllowsDebugDraw = options.AllowsDebugDraw,
            RequestMask = server.Masks.Request,
            AnswerMask = server.Masks.Answer,
            ContentAddress = server.ContentAddress,
            ContentPassword = File.ReadAllText(Path.Combine(options.Build, "content.key")).Trim(),
        };
        return server;
    }

    /// <summary>Ends it, also when it is still starting. Why one could not start, the game has told already.</summary>
    public static async Task Stop(Task<GameServer> start)
    {
        await ((Task)start).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (start.IsCompletedSuccessfully)
            await start.Result.DisposeAsync();
    }
}
