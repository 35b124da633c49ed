using VEM.Core;
using VEM.Engine;
using VEM.Server;

namespace VEM.Desktop;

/// <summary>The game's server on this machine, started at once.</summary>
sealed class LocalServer(PlayOptions options)
{
    Task<GameServer> start = Task.Run(() => Start(options));

    /// <summary>Ends when the client can speak with it. If it could not start, such as when another game had its world open, it tries anew.</summary>
    public Task<GameServer> Running => start.IsFaulted ? start = Task.Run(() => Start(options)) : start;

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
        string password = (await File.ReadAllTextAsync(Path.Combine(options.Build, "content.key"))).Trim();
        string usual = options.World
            ?? Path.Combine(Application.DataFolder, options.Start == Server.Start.New ? "world.db" : "seasoned.db");
        // What is played ahead of time would count as used up until then, and what ends before would be gone.
        bool looksAhead = options is { Date: not null, World: null };
        GameServer server = await GameServer.Start(
            new ServerOptions
            {
                WorldFile = looksAhead ? Path.Combine(Application.DataFolder, "ahead.db") : usual,
                Original = looksAhead ? usual : null,
                Start = options.Start,
                AllowsDebugDraw = options.AllowsDebugDraw,
                Time = options.Date is { } date ? new ShiftedClock(date) : TimeProvider.System,
                ContentFolder = Path.Combine(options.Build, "bundles"),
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

    /// <summary>Progress that was taken along without the settings is the player's all the same.</summary>
    public async Task Introduce(Func<int> player) => (await Running).Introduce(player(), inherits: options.World is null);

    /// <summary>Ends it, also when it is still starting. Why one could not start, the game has told already.</summary>
    public async Task Stop()
    {
        await ((Task)start).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (start.IsCompletedSuccessfully)
            await start.Result.DisposeAsync();
    }
}
