using System.Net;
using System.Text;
using System.Text.Json;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>A test with a server and a world of its own. It sends requests as the client does.</summary>
public abstract class ServerTestBase : IAsyncLifetime
{
    readonly string folder = Directory.CreateTempSubdirectory("pelloran").FullName;

    /// <summary>Fetches the server's pages and files. It doesn't use the system's proxy, which can't reach this machine.</summary>
    protected HttpClient Browser { get; } = new(new SocketsHttpHandler { UseProxy = false });

    protected GameServer Server { get; private set; } = null!;
    protected CommonRepository Envelope { get; private set; } = new();
    protected string AccessToken { get; set; } = "";
    protected string GameToken { get; set; } = "";

    /// <summary>The address to which requests go while another process serves the same world.</summary>
    protected string? OtherAddress { get; set; }

    protected SettableTime Time { get; } = new();

    public async Task InitializeAsync() => Server = await Open();

    /// <summary>The player as whom the test sends its requests.</summary>
    protected Player Player => Server.World.Accounts.Find(new Tokens(AccessToken, GameToken))!;
    protected string WorldFile => Path.Combine(folder, "world.db");

    /// <summary>Override this to choose another start, or to add features for a test.</summary>
    protected virtual ServerOptions Change(ServerOptions options) => options;

    Task<GameServer> Open() =>
        GameServer.Start(
            Change(
                new ServerOptions
                {
                    WorldFile = WorldFile,
                    Time = Time,
                    Start = Start.Seasoned,
                    Seed = 1,
                }
            )
        );

    /// <summary>Does something for the player inside the server, as a request would.</summary>
    protected T Arrange<T>(Func<Call, T> work) => Server.Arrange(Player, work);

    /// <inheritdoc cref="Arrange{T}"/>
    protected void Arrange(Action<Call> work) => Server.Arrange(Player, work);

    protected int Held(int item) => Arrange(call => call.Held(item));

    /// <summary>Stops the server, and starts it again with the same file.</summary>
    /// <param name="meanwhile">Called while no server runs.</param>
    protected Task Restart(Action? meanwhile = null) => RestartAfter(() => Task.Run(meanwhile ?? (() => { })));

    /// <inheritdoc cref="Restart"/>
    protected async Task RestartAfter(Func<Task> meanwhile)
    {
        await Close();
        await meanwhile();
        Server = await Open();
    }

    /// <summary>Whether the test makes the server crash on purpose. Any other crash fails it.</summary>
    protected bool ExpectsCrash { get; set; }

    async Task Close()
    {
        await Server.DisposeAsync();
        if (!ExpectsCrash && Server.Faults.Count > 0)
            throw new AggregateException(Server.Faults);
    }

    protected async Task SignIn(int platformId = 7)
    {
        var tokens = await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = platformId });
        (AccessToken, GameToken) = (tokens.result.access_token, tokens.result.game_token);
        await Ask<SignupRepository>(ApiName.SignUp);
    }

    /// <summary>Sends a request and reads the answer; its envelope is in <see cref="Envelope"/>.</summary>
    protected async Task<T> Ask<T>(ApiName name, IRequest? request = null, CancellationToken cancel = default)
        where T : new()
    {
        string json = WireJson.Write(request ?? new RequestBase());
        string body = json == "{}" ? json : JsonSerializer.Serialize(new { enc = BodyMask.Apply(json, Server.Masks.Request) });
        return WireJson.Read<T>(await Send(name, body, cancel));
    }

    /// <summary>Sends a request with exactly this body, and returns the answer's text.</summary>
    protected async Task<string> Send(ApiName name, string body, CancellationToken cancel = default)
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, (OtherAddress ?? Server.Address) + new ApiDictionary().GetApiPath(name))
        {
            Content = new StringContent(body, Encoding.UTF8, "application/json"),
            Headers = { { "X-Access-Token", AccessToken }, { "X-Game-Token", GameToken } },
        };
        using HttpResponseMessage response = await Browser.SendAsync(message, cancel);
        Assert.Equal(HttpStatusCode.OK, response.StatusCode);
        string answer = BodyMask.Apply(await response.Content.ReadAsStringAsync(cancel), Server.Masks.Request);
        Envelope = WireJson.Read<CommonRepository>(answer);
        return answer;
    }

    public async Task DisposeAsync()
    {
        Browser.Dispose();
        await Close();
        Directory.Delete(folder, true);
    }

    protected sealed class SettableTime : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 12, 0, 0, TimeSpan.FromHours(9));

        public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();

        public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.CreateCustomTimeZone("JST", TimeSpan.FromHours(9), "JST", "JST");

        public override TimeZoneInfo LocalTimeZone => Zone;
    }
}
