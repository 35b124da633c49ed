namespace VEM.Network.Domain;

/// <summary>One level of total damage, for a stage whose result is damage.</summary>
public class EnchantQuestHpStepData
{
    public int step;
    public long need_total_damage;
    public int is_reach;
}

/// <summary>The rewards for the levels of one stage.</summary>
public class EnchantRewardListEntity
{
    /// <summary>The stage's class, from 1.</summary>
    public int class_type;
    public EnchantQuestDamageRewardList[] reward_list_by_need_total_damage = [];
}

public class EnchantQuestDamageRewardList
{
    public long need_total_damage;
    public int step;
    public int is_reach;
    public EnchantRewardData[] reward_data = [];
}

public class EnchantRewardData : RewardItemEntity
{
    public string end_date = "";
}
