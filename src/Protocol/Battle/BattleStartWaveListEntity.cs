namespace VEM.Network.Domain;

/// <summary>One wave of enemies.</summary>
public class BattleStartWaveListEntity
{
    /// <summary>Counted from 1.</summary>
    public int wave;
    public int limit_turn;
    public string bg_id = "";
    public string bgm_id = "";
    public int is_boss;
    public long enemy_team_hp;
    public long max_enemy_team_hp;
    public int enemy_stun_gauge;
    public BattleStartTeamPositionListEntity[] enemy_team_position_list = [];
}

public class BattleStartTeamPositionListEntity
{
    /// <summary>0 to 4 are lanes, 5 and above wait in reserve.</summary>
    public int entry_line;
    public int entry_no;
    public string unit_key = "";
}
