using System.Collections.Frozen;
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Groups the effects that have the same picture. A unit shows that picture only once for all of them.</summary>
public static class StatusPictures
{
    /// <summary>
    /// Effects share a picture if the names of their types contain a word of the same row. The first row that fits counts.
    /// </summary>
    static readonly string[][] alike =
    [
        ["AtkUp"],
        ["CrtUp"],
        ["CriticalDamageUp"],
        ["SpdUp", "ChargeSpeedUp"],
        ["WaitUp", "InvalidNoteMove", "InvalidKnockBack", "DownNoteMove"],
        ["DamageDown", "Resistance"],
        ["Aura"],
        ["HitBuff"],
        ["AddRush"],
        ["MoveBackTarget"],
        ["StunBarrier", "StunGaugeUp"],
        ["BuffReleaseBarrier", "AddType", "AddTargetDebuff"],
        ["ExCostDown", "ExRateUp"],
        ["DmgUp", "ForceWeak"],
        ["Sealed"],
        ["ModeChange"],
    ];

    static readonly FrozenDictionary<SkillType, SkillType> firsts = Enum.GetValues<SkillType>()
        .GroupBy(type => Array.Find(alike, row => row.Any(type.ToString().Contains)) is { } row ? row[0] : type.ToString())
        .SelectMany(same => same.Select(type => (type, First: same.Min())))
        .ToFrozenDictionary(each => each.type, each => each.First);

    /// <summary>Returns the first type that has the same picture as this one.</summary>
    public static SkillType Of(SkillType type) => firsts.GetValueOrDefault(type, type);
}
