/*
 * Runs a game server for one test and talks to it over HTTP. xUnit calls InitializeAsync before
 * the test and DisposeAsync after it, and makes a new instance for each test, so worlds aren't
 * shared. A test calls SignIn first, which stores the tokens that Ask sends along from then on.
 * Restart replaces Server but keeps the folder, the clock and the tokens.
 */
using System.Net;
using System.Text;
using System.Text.Json;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>A test against a server with a world of its own, spoken to as the client does.</summary>
public abstract class ServerTest : IAsyncLifetime
{
    readonly string folder = Directory.CreateTempSubdirectory("pelloran").FullName;
    readonly HttpClient http = new();

    protected GameServer Server { get; private set; } = null!;
    protected CommonRepository Envelope { get; private set; } = new();
    protected string AccessToken { get; set; } = "";
    protected string GameToken { get; set; } = "";
    protected SettableTime Time { get; } = new();

    public async Task InitializeAsync() => Server = await Open();

    Task<GameServer> Open() => GameServer.Start(new ServerOptions { WorldFile = Path.Combine(folder, "world.db"), Time = Time });

    /// <summary>Ends the server and starts it again on the same file.</summary>
    protected async Task Restart()
    {
        await Server.DisposeAsync();
        Server = await Open();
    }

    protected async Task SignIn(int platformId = 7)
    {
        // The tokens must be stored before the second request, which is sent in the name of the
        // player they stand for.
        var tokens = await Ask<GameTokenRepository>(ApiName.GameToke, new GameTokenRequest { platform_viewer_id = platformId });
        (AccessToken, GameToken) = (tokens.result.access_token, tokens.result.game_token);
        await Ask<SignupRepository>(ApiName.SignUp);
    }

    /// <summary>Sends a request and reads the answer; its envelope is in <see cref="Envelope"/>.</summary>
    protected async Task<T> Ask<T>(ApiName name, IRequest? request = null)
        where T : new()
    {
        string json = WireJson.Write(request ?? new RequestBase());
        // An empty request goes out as it is; any other is masked and wrapped in a field named
        // enc.
        string body = json == "{}" ? json : JsonSerializer.Serialize(new { enc = BodyMask.Apply(json, Server.Masks.Request) });
        using var message = new HttpRequestMessage(HttpMethod.Post, Server.Address + new ApiDictionary().GetApiPath(name))
        {
            Content = new StringContent(body, Encoding.UTF8, "application/json"),
            Headers = { { "X-Access-Token", AccessToken }, { "X-Game-Token", GameToken } },
        };
        using HttpResponseMessage response = await http.SendAsync(message);
        // A refusal also arrives with status 200, so a test has to look at the code in Envelope.
        Assert.Equal(HttpStatusCode.OK, response.StatusCode);
        string answer = BodyMask.Apply(await response.Content.ReadAsStringAsync(), Server.Masks.Request);
        // The same text is read twice: once for the common fields and once for the result.
        Envelope = WireJson.Read<CommonRepository>(answer);
        return WireJson.Read<T>(answer);
    }

    public async Task DisposeAsync()
    {
        http.Dispose();
        // The server must let go of the world's file before the folder is deleted.
        await Server.DisposeAsync();
        Directory.Delete(folder, true);
    }

    protected sealed class SettableTime : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 12, 0, 0, TimeSpan.FromHours(9));

        /// <summary>
        /// Stands still until the test sets Now. Timers and timestamps of TimeProvider aren't
        /// overridden and follow the real clock.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();

        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("JST", TimeSpan.FromHours(9), "JST", "JST");
    }
}
