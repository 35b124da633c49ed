using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The pictures, figures and tints of units in battle.</summary>
static class UnitLooks
{
    const string Thumbs = "Assets/AssetBundles/Sprites/Chara/";
    const int FirstEnemy = 2000000;

    public static readonly SKColor Stunned = new(127, 127, 127);
    public static readonly SKColor Hurt = new(255, 0, 0);

    /// <summary>Returns the path of a square picture of the face.</summary>
    public static string Face(ZORBattleUnit unit) =>
        unit.IllustId < FirstEnemy
            ? $"{Thumbs}Thumb_005/L/chara_{unit.IllustId}_{Form(unit)}_1.png"
            : $"{Thumbs}Thumb_003/enemy_{unit.IllustId}.png";

    public static string Card(ZORBattleUnit unit, bool isTransformed, bool isHurt) =>
        $"{Thumbs}{(isHurt ? "Thumb_001" : "Thumb_004/a")}/chara_{unit.IllustId}_{(isTransformed ? 2 : Form(unit))}_1.png";

    public static string Sister(ZORBattleUnit unit) => $"{Thumbs}Thumb_005/L/sd_{unit.IllustId}_2_1.png";

    static int Form(ZORBattleUnit unit) => Math.Clamp(unit.ViewType, 1, 2);

    /// <summary>Returns the units of a list in the form that the rules use.</summary>
    public static IEnumerable<ZORBattleUnit> Units(this BattleStartUnitListEntity[]? list) =>
        (list ?? []).Select(unit => new ZORBattleUnit(unit));

    /// <summary>
    /// Returns the paths of the skeletons for the unit's parts pattern. The player's team is shown so small that a quarter of the pixels is
    /// enough.
    /// </summary>
    public static IEnumerable<string> Skeletons(ZORBattleUnit unit) =>
        from part in Enum.GetValues<SkeletonPart>()
        let suffix = PartsPattern.Of(unit.PartsPattern)?.Part(part)?.Suffix
        where suffix is not null
        let path = LoadCharacterSkeleton.GetCharacterSkeletonPath(unit.IllustId, suffix)
        select unit.IllustId < FirstEnemy ? LoadCharacterSkeleton.Small(path) : path;

    public static void Show(this CharacterSkeletonObject figure, ZORBattleUnit unit, BattleLoadManager assets)
    {
        figure.SetSkeletonDataList([.. Skeletons(unit).Select(assets.Get<SkeletonData>)]);
        figure.SetSkeletonData(unit.PartsPattern);
    }

    /// <summary>Returns the colour in which a unit flashes when it gets an effect; null for no flash.</summary>
    public static SKColor? TintOf(SkillType type) =>
        ((int)type / 100) switch
        {
            3 or 6 => new SKColor(255, 164, 70),
            4 => new SKColor(127, 215, 247),
            5 => new SKColor(162, 33, 255),
            _ => null,
        };
}
