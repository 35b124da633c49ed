/*
 * Answers the stage detail call of a boss rush event. To the common quest stage detail it adds the
 * highest damage, the damage levels with their rewards, and battle_ct.
 */
namespace VEM.Network.Domain;

[Endpoint(ApiName.BossRushEventStageDetail)]
public class BossRushQuestStageDetailRepository : IResult
{
    public BossRushQuestStageDetailEntity result = new();
}

public class BossRushQuestStageDetailEntity : QuestStageDetailResultEntity
{
    public long highest_total_damage;
    public EnchantRewardListEntity[] hp_step_reward_list = [];
    public EnchantQuestHpStepData[] hp_step_data = [];
    public int battle_ct;
}
