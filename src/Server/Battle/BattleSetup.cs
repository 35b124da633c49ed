using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>Creates the client's data for a battle from a team and its opponents.</summary>
public static class BattleSetup
{
    /// <summary>
    /// The quest family adds its own data afterwards: the names of quest and stage, a boost, scores, or the remaining HP of a boss.
    /// </summary>
    /// <param name="seed">A new one for each start (<c>call.Chance.NewSeed()</c>).</param>
    public static BattleStartResultEntity Of(BattleTeam team, EncounterAtLevel opposition, int seed)
    {
        BattleStartUnitListEntity[] members = team.MemberRecords();
        var waves = opposition.Encounter.Waves.Select((_, index) => opposition.Muster(index + 1)).ToArray();
        BattleStartUnitListEntity[] enemies = [.. waves.SelectMany(wave => wave.Units)];
        var setup = new BattleStartResultEntity
        {
            stage_name = opposition.Encounter.Name,
            battle_mode = (int)opposition.Encounter.Mode,
            battle_seed = seed,
            finish_pattern = Array.Exists(enemies, enemy => enemy.unit_type == (int)NoteUnitType.BossSp)
                ? ZORBattleMain.FinishWithLastWords
                : 0,
            player_team_hp = members.Sum(member => member.hp),
            player_unit_list = members,
            player_team_position_list = Fighters.Positions(members, Enumerable.Range(0, members.Length)),
            player_sister_list = team.SisterRecords(),
            wave_list = [.. waves.Select(wave => wave.Wave)],
            enemy_unit_list = enemies,
            ai_list = Tactics.RecordsFor([.. members, .. enemies]),
            stage_field_effect_list = opposition.FieldEffects(),
        };
        BattleCommon.Values.WriteInto(setup);
        return setup;
    }
}
