using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The state of a camp's boss, and the damage of one battle.</summary>
/// <param name="BossID">The id of the boss's picture; 0 if the battle had no boss.</param>
/// <param name="TeamHP">The boss's remaining HP.</param>
public sealed record CampResultData(
    int BossID,
    int PartsPatternId,
    UnitAttribute Attribute,
    long TotalDamage,
    long TeamHP,
    long MaxEnemyTeamHP,
    string StageName
)
{
    public static CampResultData Of(BattleEnding ending)
    {
        BattleStartUnitListEntity? boss = ending.Start.enemy_unit_list.LastOrDefault(unit =>
            (NoteUnitType)unit.unit_type is NoteUnitType.Boss or NoteUnitType.BossSp
        );
        BattleEndWaveResultEntity[] waves = ending.Statistics.wave_result;
        return new CampResultData(
            boss?.unit_illust_id ?? 0,
            boss?.parts_pattern_id ?? 0,
            (UnitAttribute?)boss?.attr_type ?? UnitAttribute.NonAttribute,
            // The last wave's value includes the damage of the earlier waves.
            waves.LastOrDefault()?.total_damage
                ?? 0,
            waves.Sum(wave => wave.enemy_team_hp),
            ending.Start.wave_list[^1].max_enemy_team_hp,
            ending.Start.stage_name
        );
    }
}
