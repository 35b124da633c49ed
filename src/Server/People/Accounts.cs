using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace VEM.Server;

/// <summary>What a device shows with every request.</summary>
public sealed record Tokens(string Access, string Game)
{
    internal static Tokens Make() =>
        new(RandomNumberGenerator.GetHexString(40, lowercase: true), RandomNumberGenerator.GetHexString(40, lowercase: true));

    /// <summary>All that the server keeps of them. They are too random to be guessed, so a plain hash is enough.</summary>
    internal byte[] Hash() => SHA256.HashData(Encoding.UTF8.GetBytes($"{Access}\n{Game}"));

    public override string ToString() => nameof(Tokens);
}

/// <summary>Which accounts there are. A sign-in gives new tokens, and the old ones are worth nothing from then on.</summary>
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

    Dictionary<long, Login> Logins => state.Get<AccountBook>().Logins;

    public IReadOnlyList<Player> All => [.. Logins.Keys.Order().Select(id => new Player(store, id))];

    /// <param name="openId">As players know it.</param>
    public Player? Find(string openId) =>
        long.TryParse(openId, NumberStyles.None, CultureInfo.InvariantCulture, out long number) && Logins.ContainsKey(number - FirstOpenId)
            ? new Player(store, number - FirstOpenId)
            : null;

    /// <summary>The player to whom both tokens belong.</summary>
    public Player? Find(Tokens tokens)
    {
        byte[] hash = tokens.Hash();
        return Find(login => CryptographicOperations.FixedTimeEquals(login.TokenHash, hash));
    }

    /// <summary>The account that a person of the platform plays.</summary>
    public Player? PlayedBy(long platformId) => Find(login => login.PlatformId == platformId);

    /// <summary>
    /// Gives the only account to a person who has none: whoever took their progress along without the settings has another
    /// number now.
    /// </summary>
    internal void GiveOnlyOneTo(long platformId)
    {
        if (PlayedBy(platformId) is null && Logins.Keys.ToArray() is [var only])
            Logins[only] = Logins[only] with { PlatformId = platformId };
    }

    Player? Find(Func<Login, bool> test) =>
        Logins.Where(each => test(each.Value)).Select(each => new Player(store, each.Key)).FirstOrDefault();

    /// <summary>Tells one sign-in of an account from the next.</summary>
    internal int SignInNumber(Player player) => Logins[player.Id].Number;

    /// <summary>Makes an account that owns nothing yet; see <see cref="Starts"/>.</summary>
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

    /// <summary>From the next sign-in on, the person who plays one account plays another. Whoever played that one loses it.</summary>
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
