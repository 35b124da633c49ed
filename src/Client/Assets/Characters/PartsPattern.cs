namespace VEM.Assets;

/// <summary>The parts that a battle character shows, and the animations that they play on top of their idle loops.</summary>
/// <param name="Body">The suffix of the body's name: first or transformed form.</param>
/// <param name="Extras">The animations that the body plays once on top of its idle loop, separated by spaces.</param>
/// <param name="Effect">The animation that the effects before and behind the body play; empty if there are no effects.</param>
sealed record PartsPattern(string Body, string Extras = "", string Effect = "", bool HasCard = false, bool HasSecondBackEffect = false)
{
    static readonly Dictionary<int, PartsPattern> known = new()
    {
        [1] = new("_m0"),
        [2] = new("_m1", "weapon_0"),
        [3] = new("_m1", "weapon_1"),
        [4] = new("_m1", "weapon_1", "eff_1"),
        [5] = new("_m1", "weapon_1", "eff_0", HasCard: true),
        [6] = new("_m1", "weapon_1", "eff_1", HasCard: true),
        [7] = new("_m1", "weapon_1", "eff_2"),
        [8] = new("_m1", "weapon_0", "eff_2"),
        [9] = new("_m1", "weapon_1", "eff_1", HasCard: true, HasSecondBackEffect: true),
        [101] = new("_m0", "acce1_1"),
        [102] = new("_m1", "weapon_0 acce1_1 acce2_1"),
        [103] = new("_m1", "weapon_1 acce1_1 acce2_1"),
        [104] = new("_m1", "weapon_1 acce1_1 acce2_1", "eff_1"),
        [105] = new("_m1", "weapon_1 acce1_1 acce2_1", "eff_0", HasCard: true),
        [106] = new("_m1", "weapon_1 acce1_1 acce2_1", "eff_1", HasCard: true),
        [107] = new("_m1", "weapon_1_1", "eff_1"),
    };

    public static PartsPattern? Of(int id) => known.GetValueOrDefault(id);

    /// <summary>Returns the suffix of a part's name, and the animations that it plays once; null if the part is not shown.</summary>
    public (string Suffix, string Extras)? Part(SkeletonPart part) =>
        part switch
        {
            SkeletonPart.Body => (Body, Extras),
            SkeletonPart.Card when HasCard => ("_c", ""),
            SkeletonPart.BackEffect when Effect.Length > 0 => ("_b", Effect),
            SkeletonPart.FrontEffect when Effect.Length > 0 => ("_f", Effect),
            SkeletonPart.SecondBackEffect when HasSecondBackEffect => ("_b2", ""),
            _ => null,
        };
}

/// <summary>The parts of a battle character, in the order in which they are drawn.</summary>
enum SkeletonPart
{
    Card,
    BackEffect,
    Body,
    FrontEffect,
    SecondBackEffect,
}
