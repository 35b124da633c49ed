/*
 * Keeps teams and names under the keys that TeamSet.KeyOf makes, such as "ordinary 3"; a set that
 * begins as ordinary reads the ordinary team until a team of its own is saved.
 */
namespace VEM.Server;

/// <summary>A player's teams of all sets.</summary>
[Document("teams")]
public sealed class TeamBook
{
    public Dictionary<string, Team> Teams { get; set; } = [];
    public Dictionary<string, string> Names { get; set; } = [];

    /// <summary>The number of battles and skips with a borrowed sister.</summary>
    public DailyCount Rentals { get; set; } = new();

    public Team Get(TeamSet set, int id) => Teams.GetValueOrDefault(KeyOf(set, id), Team.Empty);

    public void Set(TeamSet set, int id, Team team) => Teams[set.KeyOf(id)] = team;

    /// <summary>
    /// By default, team 12 of a set that starts at 11 is called チーム2.
    /// </summary>
    public string NameOf(TeamSet set, int id) =>
        set.SharesNames
            ? NameOf(TeamSet.Ordinary, id)
            : Names.GetValueOrDefault(set.KeyOf(id)) ?? Names.GetValueOrDefault(KeyOf(set, id), $"チーム{id - set.FirstId + 1}");

    string KeyOf(TeamSet set, int id) => (set.BeginsAsOrdinary && !Teams.ContainsKey(set.KeyOf(id)) ? TeamSet.Ordinary : set).KeyOf(id);
}
