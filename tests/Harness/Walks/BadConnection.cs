using System.Collections.Concurrent;
using VEM.Engine;
using VEM.Network;
using VEM.Network.Domain;
using VEM.Server;

namespace VEM.Harness;

/// <summary>
/// A connection on which the server sometimes refuses, fails, breaks off or answers late. The delays use the game's clock.
/// </summary>
sealed class BadConnection : IWebService
{
    const int CallsPerMishap = 30;
    const int CallsPerLateAnswer = 6;
    const double LongestDelay = 4;

    /// <summary>
    /// The fraction of mishaps that only show a notice. The others usually lead back to the title screen, where a random walk would lose
    /// time.
    /// </summary>
    const double ShareOfNotices = 0.65;

    static readonly (string Name, Interference Change) notice = (
        "notice",
        new() { Refusal = Refusal.Notice("ただいま混み合っています。") }
    );

    static readonly (string Name, Interference Change)[] failures =
    [
        ("refusal", new() { Refusal = new Refusal("受け付けられませんでした。") }),
        ("back to the title", new() { Refusal = new Refusal("データが更新されました。", Refusal.BackToTitle) }),
        ("broken off", new() { BreakOff = true }),
        // After the following mishaps, the server has carried out the request, but the client doesn't know it.
        ("status 500", new() { Status = 500 }),
        ("half an answer", new() { Body = "{\"code\":1000,\"result\":" }),
        ("maintenance", new() { Envelope = envelope => envelope.maint_data.maint_flg = 1 }),
    ];

    readonly WebService real = new();
    readonly ConcurrentDictionary<ApiName, Interference> due = [];
    readonly Random random;
    readonly Action<string> note;

    public BadConnection(GameServer server, Random random, Action<string> note)
    {
        (this.random, this.note) = (random, note);
        server.Interfere = name => due.TryRemove(name, out Interference? change) ? change : null;
    }

    public HashSet<ApiName> Called { get; } = [];
    public int Calls { get; private set; }
    public int Mishaps { get; private set; }

    public string AccessTokenName => real.AccessTokenName;
    public string GameTokenName => real.GameTokenName;

    public void Initialize(string baseUrl, string xAccessToken, string xGameToken) => real.Initialize(baseUrl, xAccessToken, xGameToken);

    public void SetToken(string xAccessToken, string xGameToken) => real.SetToken(xAccessToken, xGameToken);

    public string GetApiURL(ApiName apiName) => real.GetApiURL(apiName);

    public WebRequest GetRequestPost(ApiName apiName)
    {
        Calls++;
        Called.Add(apiName);
        note($"  calls {apiName}");
        if (random.Next(CallsPerMishap) == 0)
        {
            (string name, due[apiName]) = random.NextDouble() < ShareOfNotices ? notice : failures[random.Next(failures.Length)];
            Mishaps++;
            note($"  MISHAP: {name}");
        }
        return real.GetRequestPost(apiName);
    }

    public async Task<WebRequest> Send(WebRequest request)
    {
        if (random.Next(CallsPerLateAnswer) != 0)
            return await real.Send(request);
        TimeSpan delay = TimeSpan.FromSeconds(random.NextDouble() * LongestDelay);
        note($"  LATE by {delay.TotalSeconds:0.0} s");
        await real.Send(request);
        await Clock.DelayReal(delay);
        return request;
    }
}
