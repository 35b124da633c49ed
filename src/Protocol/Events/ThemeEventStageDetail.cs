namespace VEM.Network.Domain;

[Endpoint(ApiName.ThemeEventStageDetail)]
public class ThemeEventStageDetailRepository : IResult
{
    public ThemeEventStageDetailEntity result = new();
}

/// <summary>The first three say something on challenge stages only.</summary>
public class ThemeEventStageDetailEntity : QuestStageDetailResultEntity
{
    public long highest_total_damage;
    public EnchantRewardListEntity[] hp_step_reward_list = [];
    public EnchantQuestHpStepData[] hp_step_data = [];

    /// <summary>The time limit in counts of the battle's timeline; 0 for none.</summary>
    public int battle_ct;
}
