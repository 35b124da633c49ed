namespace VEM.Battle;

/// <summary>The asset keys of the effects, and the effects that a battle needs.</summary>
public static class EffectManager
{
    const int NonAttribute = 9;
    const int UnisonRowsOfASide = 6;

    public static readonly string Bomb = PathOf("BE_90001");
    public static readonly string TimeUp = PathOf("BE_20000_e");
    public static readonly string WeakGaugeHeld = PathOf("BE_70001_1");
    public static readonly string WeakGaugeBroken = PathOf("BE_70001_2");

    static readonly string[] defences =
    [
        "15009_1",
        "15011_1",
        "15011_2",
        "15014_1",
        "15016_1",
        "15018_1",
        "15018_2",
        "15025_1",
        "15025_2",
        "15028_1",
        "15029_1",
        "15030_1",
    ];

    /// <summary>The effects that can appear in every battle and that the battle doesn't wait for.</summary>
    public static IEnumerable<string> Flashes => [Bomb, WeakGaugeHeld, WeakGaugeBroken, .. defences.Select(name => PathOf($"BE_{name}"))];

    public static string PathOf(string name) => $"Assets/AssetBundles/Battle/Effects/{name}.prefab";

    /// <param name="kind">The kind of attack; 0 is treated as magic.</param>
    public static string NormalAttack(int attribute, int kind, bool isPlayer) =>
        PathOf($"BE_{attribute + 10 * (Math.Max(kind, 1) - 1):D5}{(isPlayer ? "" : "_e")}");

    /// <summary>
    /// Returns the path of a unison's effect. In the table of these effects, rows 1 to 6 are for the player's side, by attribute, and the
    /// enemies' rows follow. Row 6 is for units without an attribute.
    /// </summary>
    public static string Unison(int attribute, bool isPlayer)
    {
        int row =
            !isPlayer ? attribute + UnisonRowsOfASide
            : attribute == NonAttribute ? UnisonRowsOfASide
            : attribute;
        return MasterDataManager.Instance.UnisonEffectData.GetValueOrDefault(row)?.Path ?? "";
    }

    public static string Rumble(bool isPlayerWin) => PathOf(isPlayerWin ? "BE_50010" : "BE_60010");

    /// <summary>Returns the paths of all attack effects that a battle can need.</summary>
    public static IEnumerable<string> AttacksOf(BattleStartResultEntity setUp) =>
        [
            .. setUp.player_unit_list.SelectMany(unit => AttacksOf(unit, isPlayer: true)),
            .. setUp.enemy_unit_list.SelectMany(unit => AttacksOf(unit, isPlayer: false)),
            Rumble(isPlayerWin: true),
            Rumble(isPlayerWin: false),
            TimeUp,
        ];

    static IEnumerable<string> AttacksOf(BattleStartUnitListEntity unit, bool isPlayer) =>
        [
            NormalAttack(unit.attr_type, unit.attack_type, isPlayer),
            Unison(unit.attr_type, isPlayer),
            .. unit.skill_data.Select(skill => skill.effect_id_main).Where(name => !string.IsNullOrEmpty(name)).Select(PathOf),
        ];
}
