using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A camp's boss, and what a battle has done to it.</summary>
/// <param name="BossID">Of its picture; 0 where the battle had none.</param>
/// <param name="TeamHP">What is left.</param>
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
            // It runs on from wave to wave.
            waves.LastOrDefault()?.total_damage
                ?? 0,
            waves.Sum(wave => wave.enemy_team_hp),
            ending.Start.wave_list[^1].max_enemy_team_hp,
            ending.Start.stage_name
        );
    }
}
