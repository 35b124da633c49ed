namespace VEM.Widgets;

/// <summary>The level and the experience of a character or a piece of equipment.</summary>
/// <param name="CurrentExp">The experience gained within the level, which ends at <paramref name="MaxExp"/>.</param>
public readonly record struct ExpStanding(int Level, int MaxLevel, int TotalExp, int CurrentExp, int MaxExp);

/// <summary>
/// A level above the current one: the total experience at which it begins, and the experience from there to the next level.
/// </summary>
public readonly record struct ExpLevel(int Lv, int StartTotalExp, int NextLvExp);

/// <summary>Computes what the chosen experience materials would bring. The choice itself is stored in the materials' use counts.</summary>
/// <param name="levels">The levels above the current one, lowest first.</param>
public sealed class ExpPreview(ExpStanding now, IReadOnlyList<ExpLevel> levels, IReadOnlyList<MaterialModel> materials)
{
    public ExpStanding Now => now;
    public IReadOnlyList<MaterialModel> Materials => materials;
    public int PlusExp => materials.Sum(material => material.EffValue * material.GetUseCount());

    /// <summary>Whether the player has chosen a material, or holds one that would still add experience.</summary>
    public bool OffersChoice => materials.Any(material => material.GetUseCount() > 0 || CanUseCount(material) > 0);

    /// <summary>Whether the choice contains all materials that the player holds.</summary>
    public bool SpendsAll => materials.All(material => material.GetUseCount() == material.GetHaveCount());

    /// <summary>The total experience at which the highest level begins; 0 if <paramref name="levels"/> doesn't contain it.</summary>
    public int CapTotalExp => levels.LastOrDefault(level => level.Lv == now.MaxLevel).StartTotalExp;

    /// <summary>The levels that the choice would reach.</summary>
    public ExpLevel[] Reached => [.. levels.Where(level => level.StartTotalExp <= TotalExp)];

    public ExpStanding After =>
        Reached is [.., var last]
            ? new(last.Lv, now.MaxLevel, TotalExp, TotalExp - last.StartTotalExp, last.NextLvExp)
            : now with
            {
                TotalExp = TotalExp,
                CurrentExp = now.CurrentExp + PlusExp,
            };

    int TotalExp => now.TotalExp + PlusExp;

    /// <summary>
    /// Returns how many more pieces of a material can be used before the highest level is reached. The last piece may exceed it.
    /// </summary>
    public int CanUseCount(MaterialModel material)
    {
        int missing = Math.Max(0, CapTotalExp - TotalExp);
        int useful = material.EffValue > 0 ? (missing + material.EffValue - 1) / material.EffValue : 0;
        return Math.Min(useful, material.GetHaveCount() - material.GetUseCount());
    }

    public void Press(int index, StrengthenItemViewButtonType button)
    {
        MaterialModel material = materials[index];
        int count = material.GetUseCount();
        material.SetUseCount(
            button switch
            {
                StrengthenItemViewButtonType.Minus => Math.Max(0, count - 1),
                StrengthenItemViewButtonType.Plus => count + Math.Min(1, CanUseCount(material)),
                StrengthenItemViewButtonType.Max => count + CanUseCount(material),
                _ => 0,
            }
        );
    }

    public void ResetUseCount()
    {
        foreach (MaterialModel material in materials)
            material.SetUseCount(0);
    }

    /// <summary>
    /// Replaces the choice with one that reaches the highest level, or comes as close as the player's materials allow. Materials with the
    /// most experience are used first.
    /// </summary>
    public void SetUseCountsAuto()
    {
        int need = Math.Max(0, CapTotalExp - now.TotalExp);
        MaterialModel[] sorted = [.. materials.Where(material => material.EffValue > 0).OrderByDescending(material => material.EffValue)];
        foreach (var (index, material) in sorted.Index())
        {
            var (count, rest) = Math.DivRem(need, material.EffValue);
            MaterialModel[] lesser = sorted[(index + 1)..];
            if (lesser.Sum(each => (long)each.EffValue * each.GetHaveCount()) < rest)
                count++;
            material.SetUseCount(Math.Min(count, material.GetHaveCount()));
            need = Math.Max(0, need - material.EffValue * material.GetUseCount());
        }
    }
}
