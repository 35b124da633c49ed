namespace VEM.Server;

/// <summary>An invented player, so that friend lists and rankings have people in them.</summary>
/// <param name="Id">The open id: nine digits, in a range that accounts don't use.</param>
/// <param name="Hours">The most hours between two visits.</param>
/// <param name="Zeal">How actively the resident plays, from 1 to 100.</param>
public sealed record Resident(
    int Id,
    string Name,
    int Rank,
    [KeyOf(typeof(CharacterTable))] int Favorite,
    int Hours,
    int Zeal,
    string Comment,
    [KeyOf(typeof(FrameTable))] int Frame = 0,
    string Birthday = ""
)
{
    /// <summary>When the resident was last online. It stays the same until the next visit.</summary>
    public DateTimeOffset LastSeen(DateTimeOffset now)
    {
        long hour = now.ToUnixTimeSeconds() / 3600;
        return DateTimeOffset.FromUnixTimeSeconds((hour - (hour + Id) % (Hours + 1)) * 3600).ToOffset(now.Offset);
    }

    /// <summary>
    /// The resident's progress in a run so far, from 0 to about <see cref="Zeal"/> / 100. It never decreases. Strength and speed are random
    /// for each run, so that rankings change.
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

    /// <summary>
    /// How much the residents have done by now of what they do together in a run: it rises from 0 to 1. Working it out takes a while, so a
    /// list must not do so for each row.
    /// </summary>
    public static double PartDone(Run run, DateTimeOffset now) =>
        All.Sum(resident => resident.Effort(run, now)) / All.Sum(resident => resident.Effort(run, DateTimeOffset.MaxValue));
}
