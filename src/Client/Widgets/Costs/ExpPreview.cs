namespace VEM.Widgets;

/// <summary>Where a character or a piece of equipment stands.</summary>
/// <param name="CurrentExp">The experience within the level, of <paramref name="MaxExp"/>.</param>
public readonly record struct ExpStanding(int Level, int MaxLevel, int TotalExp, int CurrentExp, int MaxExp);

/// <summary>A level that lies ahead: the total at which it begins, and what it takes to the next.</summary>
public readonly record struct ExpLevel(int Lv, int StartTotalExp, int NextLvExp);

/// <summary>The player's choice of experience materials, which their use counts hold, and what it would bring.</summary>
/// <param name="levels">Those above the present one, lowest first.</param>
public sealed class ExpPreview(ExpStanding now, IReadOnlyList<ExpLevel> levels, IReadOnlyList<MaterialModel> materials)
{
    public ExpStanding Now => now;
    public IReadOnlyList<MaterialModel> Materials => materials;
    public int PlusExp => materials.Sum(material => material.EffValue * material.GetUseCount());

    /// <summary>Whether the player holds anything that would still add to the total.</summary>
    public bool OffersChoice => materials.Any(material => material.GetUseCount() > 0 || CanUseCount(material) > 0);

    /// <summary>Whether nothing would be left for anybody else.</summary>
    public bool SpendsAll => materials.All(material => material.GetUseCount() == material.GetHaveCount());

    /// <summary>The total at which the highest level begins; 0 when the table does not reach it.</summary>
    public int CapTotalExp => levels.LastOrDefault(level => level.Lv == now.MaxLevel).StartTotalExp;

    /// <summary>The levels that the choice would bring.</summary>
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

    /// <summary>How many more pieces still add something; the last of them may overshoot.</summary>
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

    /// <summary>Replaces the choice by one that reaches the highest level, as far as the holdings go; the richest material first.</summary>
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
