using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace VEM.Server;

/// <summary>The tokens that a device sends with every request.</summary>
public sealed record Tokens(string Access, string Game)
{
    internal static Tokens Make() =>
        new(RandomNumberGenerator.GetHexString(40, lowercase: true), RandomNumberGenerator.GetHexString(40, lowercase: true));

    /// <summary>The server only stores this hash. The tokens are too random to be guessed, so it needs no salt.</summary>
    internal byte[] Hash() => SHA256.HashData(Encoding.UTF8.GetBytes($"{Access}\n{Game}"));

    public override string ToString() => nameof(Tokens);
}

/// <summary>All accounts and their tokens. Each sign-in creates new tokens and makes the old ones invalid.</summary>
public sealed class Accounts
{
    internal const long FirstOpenId = 100_000_000;

    readonly DocumentStore store;
    readonly ServerState state;

    internal Accounts(DocumentStore store, ServerState state)
    {
        this.store = store;
        this.state = state;
    }

    /// <summary>The only platform user who can open an account; null for any.</summary>
    internal long? Newcomer { get; set; }

    Dictionary<long, Login> Logins => state.Get<AccountBook>().Logins;

    public IReadOnlyList<Player> All => [.. Logins.Keys.Order().Select(id => new Player(store, id))];

    /// <param name="openId">The id that players see.</param>
    public Player? Find(string openId) =>
        long.TryParse(openId, NumberStyles.None, CultureInfo.InvariantCulture, out long number) && Logins.ContainsKey(number - FirstOpenId)
            ? new Player(store, number - FirstOpenId)
            : null;

    /// <summary>The player to whom these tokens belong.</summary>
    public Player? Find(Tokens tokens)
    {
        byte[] hash = tokens.Hash();
        return Find(login => CryptographicOperations.FixedTimeEquals(login.TokenHash, hash));
    }

    /// <summary>The account that a platform user plays.</summary>
    public Player? PlayedBy(long platformId) => Find(login => login.PlatformId == platformId);

    /// <summary>Whether anybody plays it; otherwise it was left by a data link.</summary>
    internal bool IsPlayed(Player account) => Logins[account.Id].PlatformId is not null;

    /// <summary>
    /// If a platform user has no account and only one is played, gives it to them. This happens when players copy their saved progress
    /// without the settings: their platform id is then a new one. One that was left by a data link keeps waiting for its password.
    /// </summary>
    internal void GiveOnlyOneTo(long platformId)
    {
        if (PlayedBy(platformId) is not null)
            return;
        long[] played = [.. Logins.Keys.Where(id => Logins[id].PlatformId is not null)];
        if ((played.Length > 0 ? played : [.. Logins.Keys]) is [var only])
            Logins[only] = Logins[only] with { PlatformId = platformId };
    }

    Player? Find(Func<Login, bool> test) =>
        Logins.Where(each => test(each.Value)).Select(each => new Player(store, each.Key)).FirstOrDefault();

    /// <summary>The number of the account's current sign-in.</summary>
    internal int SignInNumber(Player player) => Logins[player.Id].Number;

    /// <summary>Creates an empty account; see <see cref="Starts"/>.</summary>
    internal Player Add(long platformId)
    {
        long id = ++state.Get<AccountBook>().LastId;
        Logins[id] = new Login(platformId, [], 0);
        return new Player(store, id);
    }

    internal Tokens SignIn(Player player)
    {
        var tokens = Tokens.Make();
        Login login = Logins[player.Id];
        Logins[player.Id] = login with { TokenHash = tokens.Hash(), Number = login.Number + 1 };
        return tokens;
    }

    /// <summary>
    /// Moves the platform user of one account to another, from the next sign-in on. The other account's previous user loses it.
    /// </summary>
    internal void Link(Player from, Player to)
    {
        Logins[to.Id] = Logins[to.Id].Ended() with { PlatformId = Logins[from.Id].PlatformId };
        Logins[from.Id] = Logins[from.Id].Ended();
    }

    internal void Delete(Player player)
    {
        Logins.Remove(player.Id);
        store.Delete(player.Id);
    }
}
