namespace VEM.Network.Domain;

/// <summary>The AI of one kind of enemy.</summary>
public class BattleStartAiEntity
{
    public int ai_type;
    public BattleStartAiPatternEntity[] action_pattern_list = [];
}

public class BattleStartAiPatternEntity
{
    public int action_pattern;
    public BattleStartAiActionEntity[] action_list = [];
}

public class BattleStartAiActionEntity
{
    public int priority;
    public int priority_switch_type;
    public int priority_switch_value;
    public int pattern_switch_type;
    public int pattern_switch_value;
    public int attack_rate;
    public int charge_rate;
    public int unison_rate;
    public int target_type_1;
    public int target_type_2;
    public int target_type_3;
    public int skill_rate_0;
    public int skill_rate_1;
    public int skill_rate_2;
}
