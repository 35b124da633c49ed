namespace VEM.Server;

/// <summary>An invented player, so that friend lists and rankings have people in them.</summary>
/// <param name="Id">The open id: nine digits, far from those of accounts.</param>
/// <param name="Hours">How long ago the resident was last seen, whenever one looks.</param>
/// <param name="Zeal">How much the resident plays, from 1 to 100.</param>
public sealed record Resident(
    int Id,
    string Name,
    int Rank,
    [KeyOf(typeof(CharacterTable))] int Favorite,
    int Hours,
    int Zeal,
    string Comment,
    [KeyOf(typeof(FrameTable))] int Frame = 0,
    string Birthday = "",
    string Clan = ""
)
{
    /// <summary>
    /// How much the resident has done in a run by now, from 0 to about <see cref="Zeal"/> / 100. It never falls. Some start fast and
    /// some finish strong, and each run deals that anew, so rankings move.
    /// </summary>
    public double Effort(Run run, DateTimeOffset now)
    {
        var temper = new Random(unchecked(Id * 31 + run.Number));
        double form = 0.8 + 0.2 * temper.NextDouble();
        double pace = 0.6 + 0.8 * temper.NextDouble();
        return Zeal / 100.0 * form * Math.Pow(run.PartGoneBy(now), pace);
    }
}

/// <summary>All residents, from <c>content/World/Residents</c>.</summary>
public static class Residents
{
    static readonly IReadOnlyDictionary<int, Resident> residents = Tables.ReadRows("World/Residents", (Resident resident) => resident.Id);

    public static IEnumerable<Resident> All => residents.Values;

    public static Resident? Find(int id) => residents.GetValueOrDefault(id);

    /// <summary>The residents' part of a total that all players share: it rises from 0 to what they do in a whole run.</summary>
    public static long Share(Run run, DateTimeOffset now, long atTheEnd) =>
        (long)(
            atTheEnd * (All.Sum(resident => resident.Effort(run, now)) / All.Sum(resident => resident.Effort(run, DateTimeOffset.MaxValue)))
        );
}
