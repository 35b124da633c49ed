using System.Security.Cryptography;
using System.Text;

namespace VEM.Server;

/// <summary>The tokens of an account's present sign-in.</summary>
public sealed class Login
{
    public string AccessToken { get; set; } = "";
    public string GameToken { get; set; } = "";
    public long PlatformId { get; set; }
}

/// <summary>Which accounts there are. A sign-in gives new tokens, and the old ones are worth nothing from then on.</summary>
public sealed class Accounts
{
    readonly World world;
    readonly WorldFile file;
    readonly Dictionary<long, Player> players = [];
    readonly Dictionary<long, long> byPlatform = [];
    readonly Dictionary<string, long> byToken = [];

    internal Accounts(World world, WorldFile file)
    {
        this.world = world;
        this.file = file;
        foreach (var (owner, _) in file.ReadAll(nameof(Login)).ToArray())
            Remember(new Player(file, owner));
    }

    public IReadOnlyCollection<Player> All => players.Values;

    public Player? Find(long id) => players.GetValueOrDefault(id);

    /// <summary>The player to whom both tokens belong.</summary>
    internal Player? FindPlayer(string accessToken, string gameToken)
    {
        if (accessToken.Length == 0 || !byToken.TryGetValue(accessToken, out long id))
            return null;
        Player player = players[id];
        bool isSame = CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(player.GameToken), Encoding.UTF8.GetBytes(gameToken));
        return isSame ? player : null;
    }

    /// <summary>Signs a person of the platform in; the first time makes an account.</summary>
    public Player SignIn(long platformId)
    {
        if (!byPlatform.TryGetValue(platformId, out long id))
            id = players.Count == 0 ? 1 : players.Keys.Max() + 1;
        Player player = players.GetValueOrDefault(id) ?? new Player(file, id);
        var login = player.Get<Login>();
        byToken.Remove(login.AccessToken);
        login.PlatformId = platformId;
        login.AccessToken = RandomNumberGenerator.GetHexString(40, true);
        login.GameToken = RandomNumberGenerator.GetHexString(40, true);
        Remember(player);
        return player;
    }

    /// <summary>Lets a person of the platform play another account from the next sign-in on.</summary>
    public void Link(long platformId, Player account)
    {
        if (byPlatform.TryGetValue(platformId, out long before) && players.TryGetValue(before, out Player? old) && old != account)
        {
            old.Get<Login>().PlatformId = 0;
            old.Save();
        }
        byPlatform[platformId] = account.Id;
        account.Get<Login>().PlatformId = platformId;
        account.Save();
    }

    public void Delete(Player player)
    {
        byToken.Remove(player.AccessToken);
        byPlatform.Remove(player.Get<Login>().PlatformId);
        players.Remove(player.Id);
        player.Forget();
        file.Delete(player.Id);
    }

    void Remember(Player player)
    {
        players[player.Id] = player;
        if (player.Get<Login>() is { PlatformId: not 0 } login)
            byPlatform[login.PlatformId] = player.Id;
        if (player.AccessToken.Length > 0)
            byToken[player.AccessToken] = player.Id;
    }
}
