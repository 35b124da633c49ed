using System.Globalization;

namespace VEM.Server;

/// <summary>A player as others see them. Accounts and residents (invented players) look the same.</summary>
/// <param name="Frame">The icon's frame; 0 for none.</param>
public sealed record Person(string OpenId, string Name, string Comment, int Rank, int Favorite, int Frame, DateTimeOffset LastSeen)
{
    /// <summary>Null for a resident.</summary>
    public Player? Account { get; init; }

    /// <summary>Null for an account.</summary>
    public Resident? Resident { get; init; }
}

/// <summary>All accounts and residents, for friends, lending and rankings.</summary>
public static class People
{
    /// <summary>The calling player is included.</summary>
    public static IEnumerable<Person> Everybody(this Call call) =>
        call.World.Accounts.All.Select(Of).Concat(Residents.All.Select(resident => Of(resident, call.Now)));

    /// <param name="openId">May come straight from a request.</param>
    public static Person? FindPerson(this Call call, string openId)
    {
        if (call.World.Accounts.Find(openId) is { } account)
            return Of(account);
        return int.TryParse(openId, NumberStyles.None, CultureInfo.InvariantCulture, out int id) && Residents.Find(id) is { } resident
            ? Of(resident, call.Now)
            : null;
    }

    static Person Of(Player account)
    {
        var profile = account.Get<ProfileBook>();
        return new Person(account.OpenId, profile.Name, profile.Comment, profile.Rank, profile.Favorite, profile.Frame, profile.LastSignIn)
        {
            Account = account,
        };
    }

    static Person Of(Resident resident, DateTimeOffset now) =>
        new($"{resident.Id}", resident.Name, resident.Comment, resident.Rank, resident.Favorite, resident.Frame, resident.LastSeen(now))
        {
            Resident = resident,
        };
}
