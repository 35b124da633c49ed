namespace VEM.Server;

/// <summary>
/// The values of an average fighter at a level, with the usual stars, skills and equipment: <c>content/World/Battle/Levels.json</c>.
/// </summary>
/// <param name="Power">The power of one such character.</param>
public sealed record Norm(int Level, long Hp, int Attack, int Power)
{
    static readonly Norm[] rows = Tables.Read<Norm[]>("World/Battle/Levels");

    /// <summary>Interpolates between the rows of the table, and continues in the same steps after the last one.</summary>
    public static Norm At(int level)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(level, 1);
        int upper = Math.Clamp(rows.Count(row => row.Level < level), 1, rows.Length - 1);
        (Norm low, Norm high) = (rows[upper - 1], rows[upper]);
        return new Norm(level, Between(low.Hp, high.Hp), (int)Between(low.Attack, high.Attack), (int)Between(low.Power, high.Power));

        long Between(long first, long last) => first + (last - first) * (level - low.Level) / (high.Level - low.Level);
    }
}
