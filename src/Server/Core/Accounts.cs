using System.Globalization;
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
    internal const long FirstOpenId = 100_000_000;

    readonly World world;
    readonly WorldFile file;
    readonly Dictionary<long, Player> players = [];
    readonly Dictionary<long, long> byPlatform = [];
    readonly Dictionary<string, long> byToken = [];

    internal Accounts(World world, WorldFile file)
    {
        this.world = world;
        this.file = file;
        foreach (long owner in file.Owners(nameof(Login)))
            Remember(new Player(file, owner));
    }

    public IReadOnlyCollection<Player> All => players.Values;

    public Player? Find(long id) => players.GetValueOrDefault(id);

    /// <param name="openId">As players know it.</param>
    public Player? Find(string openId) =>
        long.TryParse(openId, NumberStyles.None, CultureInfo.InvariantCulture, out long id) ? Find(id - FirstOpenId) : null;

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
            id = NewId();
        Player player = players.GetValueOrDefault(id) ?? new Player(file, id);
        var login = player.Get<Login>();
        byToken.Remove(login.AccessToken);
        login.PlatformId = platformId;
        login.AccessToken = RandomNumberGenerator.GetHexString(40, true);
        login.GameToken = RandomNumberGenerator.GetHexString(40, true);
        Remember(player);
        return player;
    }

    /// <summary>An account's number is never given to another, also when the account is gone.</summary>
    long NewId()
    {
        var numbers = world.State.Get<AccountNumbers>();
        return numbers.Last = Math.Max(numbers.Last, players.Keys.DefaultIfEmpty().Max()) + 1;
    }

    /// <summary>
    /// Lets a person of the platform play another account from the next sign-in on. It leaves the person who played it, and
    /// the person leaves the account of before.
    /// </summary>
    public void Link(long platformId, Player account)
    {
        if (byPlatform.TryGetValue(platformId, out long before))
            SignOut(players[before]);
        SignOut(account);
        account.Get<Login>().PlatformId = platformId;
        account.Save();
        byPlatform[platformId] = account.Id;
    }

    void SignOut(Player player)
    {
        var login = player.Get<Login>();
        byPlatform.Remove(login.PlatformId);
        byToken.Remove(login.AccessToken);
        (login.PlatformId, login.AccessToken, login.GameToken) = (0, "", "");
        player.Save();
    }

    public void Delete(Player player)
    {
        SignOut(player);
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

/// <summary>The server's own note of the numbers that it has given.</summary>
sealed class AccountNumbers
{
    public long Last { get; set; }
}
