using VEM.Core;
using VEM.Engine;
using VEM.Server;

namespace VEM.Desktop;

/// <summary>The game's server on this machine. It starts immediately.</summary>
sealed class LocalServer(PlayOptions options)
{
    Task<GameServer> start = Task.Run(() => Start(options));

    /// <summary>
    /// Completes when the server is ready. If the start has failed, for example because another game had the world open, this tries again.
    /// </summary>
    public Task<GameServer> Started => start.IsFaulted ? start = Task.Run(() => Start(options)) : start;

    static async Task<GameServer> Start(PlayOptions options)
    {
        try
        {
            return await Open(options);
        }
        catch (UnplayableWorldException error)
        {
            throw new NoServerException(error.Message, error);
        }
    }

    static async Task<GameServer> Open(PlayOptions options)
    {
        string password = (await File.ReadAllTextAsync(Path.Combine(options.BuildFolder, "content.key"))).Trim();
        string usual = options.World
            ?? Path.Combine(Application.DataFolder, options.Start == Server.Start.New ? "world.db" : "seasoned.db");
        // With a date in the future, play in a copy of the world. In the real one, daily limits would be used up until that date, and
        // everything that ends before it would be lost.
        bool looksAhead = options is { Date: not null, World: null };
        GameServer server = await GameServer.Start(
            new ServerOptions
            {
                WorldFile = looksAhead ? Path.Combine(Application.DataFolder, "ahead.db") : usual,
                Original = looksAhead ? usual : null,
                Start = options.Start,
                AllowsDebugDraw = options.AllowsDebugDraw,
                Time = options.Date is { } date ? new ShiftedClock(date) : TimeProvider.System,
                ContentFolder = Path.Combine(options.BuildFolder, "bundles"),
                BeginWork = SpareProcessor.Borrow,
            }
        );
        ClientSettings.Current = new ClientSettings
        {
            BaseUrl = server.Address,
            AllowsDebugDraw = options.AllowsDebugDraw,
            RequestMask = server.Masks.Request,
            AnswerMask = server.Masks.Answer,
            ContentAddress = server.ContentAddress,
            ContentPassword = password,
        };
        return server;
    }

    /// <summary>
    /// Tells the server which player uses this game. A player who has copied a world without its settings still gets that world's account.
    /// </summary>
    public async Task SetLocalPlayer(Func<int> player) => (await Started).SetLocalPlayer(player(), inherits: options.World is null);

    /// <summary>Stops the server, even if it is still starting. If the start has failed, the error was already reported.</summary>
    public async Task Stop()
    {
        await ((Task)start).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (start.IsCompletedSuccessfully)
            await start.Result.DisposeAsync();
    }
}
