namespace VEM.Server;

/// <summary>An even fighter of a level, with the stars, skills and equipment that a player has by then: <c>content/World/Battle/Levels.json</c>.</summary>
/// <param name="Power">Of one such character.</param>
public sealed record Norm(int Level, long Hp, int Attack, int Power)
{
    static readonly Norm[] rows = Tables.Read<Norm[]>("World/Battle/Levels");

    /// <summary>Levels lie evenly between the table's rows, and beyond the last go on as before it.</summary>
    public static Norm At(int level)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(level, 1);
        int upper = Math.Clamp(rows.Count(row => row.Level < level), 1, rows.Length - 1);
        (Norm low, Norm high) = (rows[upper - 1], rows[upper]);
        return new Norm(level, Between(low.Hp, high.Hp), (int)Between(low.Attack, high.Attack), (int)Between(low.Power, high.Power));

        long Between(long first, long last) => first + (last - first) * (level - low.Level) / (high.Level - low.Level);
    }
}
