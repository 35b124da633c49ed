namespace VEM.Server;

/// <summary>A player's teams of all sets.</summary>
[Document("teams")]
public sealed class TeamBook
{
    public Dictionary<string, Team> Teams { get; set; } = [];
    public Dictionary<string, string> Names { get; set; } = [];

    /// <summary>The number of battles and skips with a borrowed sister.</summary>
    public DailyCount Rentals { get; set; } = new();

    public Team Get(TeamSet set, int id) => Teams.GetValueOrDefault(set.KeyOf(id), Team.Empty);

    public void Set(TeamSet set, int id, Team team) => Teams[set.KeyOf(id)] = team;

    /// <summary>Copies the ordinary teams with the same numbers to those teams of a set that were never saved.</summary>
    public void BeginAsOrdinary(TeamSet set)
    {
        foreach (int id in set.Ids.Where(id => Teams.ContainsKey(TeamSet.Ordinary.KeyOf(id))))
            Teams.TryAdd(set.KeyOf(id), Get(TeamSet.Ordinary, id));
    }

    public string NameOf(TeamSet set, int id) =>
        Names.GetValueOrDefault((set.HasOwnNames ? set : TeamSet.Ordinary).KeyOf(id), $"チーム{id - set.FirstId + 1}");
}
