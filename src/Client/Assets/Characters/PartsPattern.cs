namespace VEM.Assets;

/// <summary>
/// Which skeleton parts a unit shows and what they play. Both lists go by part: card, back effect, body, front effect,
/// second back effect. Of a part's animations the first is looped, the others are played once over it.
/// </summary>
sealed record PartsPattern(string[] Suffixes, string[][] Animations)
{
    const string Idle = "wait";

    public static readonly PartsPattern None = new(["", "", "", "", ""], [[], [], [], [], []]);

    static readonly Dictionary<int, PartsPattern> known = new()
    {
        [1] = Plain("_m0"),
        [2] = Plain("_m1", "weapon_0"),
        [3] = Plain("_m1", "weapon_1"),
        [4] = WithEffects("eff_1", "weapon_1"),
        [5] = WithCard("eff_0", "weapon_1"),
        [6] = WithCard("eff_1", "weapon_1"),
        [7] = WithEffects("eff_2", "weapon_1"),
        [8] = WithEffects("eff_2", "weapon_0"),
        [9] = new(["_c", "_b", "_m1", "_f", "_b2"], [[Idle], [Idle, "eff_1"], [Idle, "weapon_1"], [Idle, "eff_1"], [Idle]]),
        [101] = Plain("_m0", "acce1_1"),
        [102] = Plain("_m1", "weapon_0", "acce1_1", "acce2_1"),
        [103] = Plain("_m1", "weapon_1", "acce1_1", "acce2_1"),
        [104] = WithEffects("eff_1", "weapon_1", "acce1_1", "acce2_1"),
        [105] = WithCard("eff_0", "weapon_1", "acce1_1", "acce2_1"),
        [106] = WithCard("eff_1", "weapon_1", "acce1_1", "acce2_1"),
        [107] = WithEffects("eff_1", "weapon_1_1"),
    };

    public static PartsPattern Of(int id) => known.GetValueOrDefault(id, None);

    static PartsPattern Plain(string body, params string[] extras) => new(["", "", body, "", ""], [[], [], [Idle, .. extras], [], []]);

    static PartsPattern WithEffects(string effect, params string[] extras) =>
        new(["", "_b", "_m1", "_f", ""], [[], [Idle, effect], [Idle, .. extras], [Idle, effect], []]);

    static PartsPattern WithCard(string effect, params string[] extras) =>
        new(["_c", "_b", "_m1", "_f", ""], [[Idle], [Idle, effect], [Idle, .. extras], [Idle, effect], []]);
}
