namespace VEM.Character;

public enum LevelButtonType
{
    Minus = 0,
    Plus = 1,
    Max = 2,
}

/// <summary>How many levels the player wants to add to each of somebody's skills, which are all paid from one stock.</summary>
/// <param name="ways">
/// For each skill a row per further level. Row k has the whole cost of k + 1 levels: items with their needed and their held count. An
/// item may stand in it several times. A skill that can't be raised has no rows.
/// </param>
public sealed class SkillLevelChoices(params IReadOnlyList<IReadOnlyList<ItemModel>>[] ways)
{
    readonly int[] counts = new int[ways.Length];

    public bool IsChosen => counts.Any(count => count > 0);

    /// <summary>Each item once, those of the last skill first.</summary>
    public IReadOnlyList<ItemModel> TotalCost => [.. Costs(counts).GroupBy(item => item.GetIdValue()).Select(Sum)];
    public bool IsCostOver => !CanPay(counts);

    public int CountOf(int skill) => counts[skill];

    /// <summary>Plus is offered also beyond what can be paid, so that the player sees what is lacking.</summary>
    public bool CanPress(int skill, LevelButtonType button) =>
        button switch
        {
            LevelButtonType.Minus => counts[skill] > 0,
            LevelButtonType.Plus => counts[skill] < ways[skill].Count,
            _ => GetMaxStrengthenCount(skill) > 0,
        };

    public void Press(int skill, LevelButtonType button)
    {
        if (!CanPress(skill, button))
            return;
        counts[skill] += button switch
        {
            LevelButtonType.Minus => -1,
            LevelButtonType.Plus => 1,
            _ => GetMaxStrengthenCount(skill),
        };
    }

    public void Reset() => Array.Clear(counts);

    /// <summary>The levels that can still be paid beside the other skills' choices; 0 or less for none.</summary>
    int GetMaxStrengthenCount(int skill)
    {
        int[] tried = [.. counts];
        for (tried[skill] = 1; tried[skill] <= ways[skill].Count; tried[skill]++)
        {
            // What only the others lack does not hold this one back.
            HashSet<int> own = [.. ways[skill][tried[skill] - 1].Select(item => item.GetIdValue())];
            if (Lacking(tried).Any(own.Contains))
                break;
        }
        return tried[skill] - 1 - counts[skill];
    }

    bool CanPay(int[] chosen) => !Lacking(chosen).Any();

    IEnumerable<int> Lacking(int[] chosen) =>
        from item in Costs(chosen)
        group item by item.GetIdValue() into same
        where same.Sum(item => (long)item.GetCountValue()) > same.First().GetHaveCount()
        select same.Key;

    IEnumerable<ItemModel> Costs(int[] chosen) =>
        ways.Zip(chosen, (rows, count) => count > 0 ? rows[count - 1] : []).Reverse().SelectMany(row => row);

    static ItemModel Sum(IEnumerable<ItemModel> same)
    {
        var sum = new ItemModel();
        sum.Copy(same.First());
        sum.SetCount(same.Sum(item => item.GetCountValue())).SetHaveCount(same.First().GetHaveCount());
        return sum;
    }
}
