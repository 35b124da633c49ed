namespace VEM.Network.Domain;

/// <summary>The statistics of a battle.</summary>
public class BattleEndBattleDataEntity
{
    public long player_team_hp;
    public BattleEndWaveResultEntity[] wave_result = [];
    public BattleEndExSkillData[] ex_skill_data = [];
    public int rocket_start_qte;
    public BattleEndUnitData[] unit_data = [];
    public BattleEndExSkillQteEntity ex_skill_qte = new();
    public long over_kill_damage;
    public int max_rush;
    public long max_turn_damage;
    public long total_received_damage;
    public int unison_attack_count;
    public int max_unison_unit_count;
    public int rumble_attack_count;
    public int rumble_win_count;
    public int charge_count;
    public int total_ex_gauge;

    /// <summary>The number of times that the player's units were stunned, which is what "down" means here.</summary>
    public int down_count;
    public int break_count;
    public int weak_attack_count;
    public int sister_skill_count;
    public int act_count;
}

public class BattleEndWaveResultEntity
{
    public long enemy_team_hp;
    public int defeat_count;
    public long total_damage;
    public int turn;
}

public class BattleEndExSkillData
{
    public int skill_effect_type;
    public int count;
}

public class BattleEndUnitData
{
    public int unit_id;
    public int unison_count;
    public int ex_1_count;
    public int ex_2_count;
    public long total_damage;
}

/// <summary>How well the player timed the EX skills.</summary>
public class BattleEndExSkillQteEntity
{
    public int ok;
    public int good;
    public int perfect;
}
