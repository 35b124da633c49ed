namespace VEM.Server;

/// <summary>The growth of all characters, and its costs: <c>content/World/Growth/Characters.json</c>.</summary>
/// <param name="Caps">The highest level before the first limit release, after it, and so on.</param>
/// <param name="Stars">Indexed by the number of stars.</param>
/// <param name="Cores">The steps after the last star.</param>
/// <param name="SkillCosts">The cost of raising an EX skill from level 1 to 2, from 2 to 3, and so on.</param>
/// <param name="Love">Starts with level 0.</param>
public sealed record CharacterGrowth(
    ExpCurve Exp,
    int[] Caps,
    CharacterGrowth.Release[] Releases,
    Dictionary<CharacterAttribute, CharacterGrowth.Gems> ReleaseItems,
    Dictionary<int, CharacterGrowth.Step> Stars,
    CharacterGrowth.Step[] Cores,
    Dictionary<int, int> PiecesForASecond,
    Reward[][] SkillCosts,
    CharacterGrowth.LoveLevel[] Love
)
{
    public sealed record Release(int Stones, int Orbs, int Coins);

    public sealed record Gems([KeyOf(typeof(ItemTable))] int Stone, [KeyOf(typeof(ItemTable))] int Orb);

    /// <param name="Pieces">The price of the step.</param>
    /// <param name="Percent">In percent of her HP and attack with one star.</param>
    public sealed record Step(int Pieces, int Percent);

    /// <param name="Exp">The experience for the next level.</param>
    /// <param name="Hp">What this level adds to the bonus of the earlier ones, in percent; the same for <paramref name="Attack"/>.</param>
    /// <param name="Critical">In hundredths of a percent.</param>
    public sealed record LoveLevel(int Exp, float Hp = 0, float Attack = 0, float Critical = 0);

    public static CharacterGrowth Values { get; } = Tables.Read<CharacterGrowth>("World/Growth/Characters");

    readonly LoveLevel[] loveSoFar = AddUp(Love);

    public int MaxStars => Stars.Count;
    public int MaxCoreLevel => Cores.Length;
    public int MaxSkillLevel => SkillCosts.Length + 1;
    public int MaxLoveLevel => Love.Length - 1;

    /// <summary>The bonuses of all love levels up to this one together.</summary>
    public LoveLevel LoveSoFar(int level) => loveSoFar[Math.Min(level, MaxLoveLevel)];

    static LoveLevel[] AddUp(LoveLevel[] levels)
    {
        LoveLevel[] sums = [.. levels];
        for (int i = 1; i < sums.Length; i++)
        {
            LoveLevel before = sums[i - 1];
            sums[i] = new(
                before.Exp + sums[i].Exp,
                before.Hp + sums[i].Hp,
                before.Attack + sums[i].Attack,
                before.Critical + sums[i].Critical
            );
        }
        return sums;
    }

    /// <summary>The last step that a character has completed.</summary>
    public Step StepOf(OwnedCharacter owned) => owned.CoreLevel > 0 ? Cores[owned.CoreLevel - 1] : Stars[owned.Stars];

    /// <returns>Null if all releases are done.</returns>
    public Reward[]? ReleaseCost(Character who, int done)
    {
        if (Releases.ElementAtOrDefault(done) is not { } step)
            return null;
        Gems gems = ReleaseItems[who.Attribute];
        Reward[] cost = [Reward.Item(gems.Stone, step.Stones), Reward.Item(gems.Orb, step.Orbs), Reward.Coins(step.Coins)];
        return [.. cost.Where(part => part.Count > 0)];
    }

    /// <summary>The price of the next star or, after the last one, of the next core level; null at the end.</summary>
    public Reward? BreakCost(OwnedCharacter owned) =>
        (Stars.GetValueOrDefault(owned.Stars + 1) ?? Cores.ElementAtOrDefault(owned.CoreLevel)) is { } next
            ? Reward.Item(owned.Who.Piece, next.Pieces)
            : null;

    /// <summary>The price of the next level; null at the last one.</summary>
    public Reward[]? SkillCost(int level) => SkillCosts.ElementAtOrDefault(level - 1);
}
