namespace VEM.Character;

public enum LevelButtonType
{
    Minus = 0,
    Plus = 1,
    Max = 2,
}

/// <summary>
/// The number of levels that the player wants to add to each skill of a character or a sister. All skills use the same materials.
/// </summary>
/// <param name="ways">
/// For each skill, one list of items for each further level: the total cost from the present level up to that one. The items contain the
/// needed and the held count, and may occur several times. A skill that can't be raised has no lists.
/// </param>
public sealed class SkillLevelChoices(params IReadOnlyList<IReadOnlyList<ItemModel>>[] ways)
{
    readonly int[] counts = new int[ways.Length];

    public bool IsChosen => counts.Any(count => count > 0);

    /// <summary>The cost of all chosen levels, with each item only once. The items for the last skill come first.</summary>
    public IReadOnlyList<ItemModel> TotalCost => [.. Costs(counts).GroupBy(item => item.GetIdValue()).Select(Sum)];
    public bool IsCostOver => !CanPay(counts);

    public int CountOf(int skill) => counts[skill];

    /// <summary>
    /// Returns whether a button works. Plus also works if the player can't pay for the next level, to show what is missing.
    /// </summary>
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

    /// <summary>Returns how many levels the player can still pay for in addition to all chosen ones; 0 or less for none.</summary>
    int GetMaxStrengthenCount(int skill)
    {
        int[] tried = [.. counts];
        for (tried[skill] = 1; tried[skill] <= ways[skill].Count; tried[skill]++)
        {
            // Ignore materials that are missing only for other skills.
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
