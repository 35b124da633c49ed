namespace VEM.Server;

/// <summary>Gives characters experience and love. Anything above their limits is lost.</summary>
public static class CharacterTraining
{
    static CharacterGrowth Growth => CharacterGrowth.Values;

    public static void GiveExp(this Call call, OwnedCharacter owned, long exp)
    {
        int before = owned.Level;
        (owned.Level, owned.Exp) = Climb(owned.Level, owned.Exp + exp, owned.MaxLevel, Growth.Exp.Width);
        call.Did(DeedKind.CharacterLevelGained, owned.Id, owned.Level - before);
    }

    public static void GiveLove(this Call call, OwnedCharacter owned, long love)
    {
        int before = owned.LoveLevel;
        (owned.LoveLevel, owned.LoveExp) = Climb(owned.LoveLevel, owned.LoveExp + love, Growth.MaxLoveLevel, level =>
            Growth.Love[level].Exp
        );
        call.Did(DeedKind.LoveLevelGained, owned.Id, owned.LoveLevel - before);
    }

    /// <summary>The level and the remaining experience after adding an amount to the beginning of a level.</summary>
    public static (int Level, int Exp) Climb(int level, long exp, int limit, Func<int, int> width)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(exp);
        for (; level < limit && exp >= width(level); level++)
            exp -= width(level);
        return (level, level < limit ? (int)exp : 0);
    }
}
