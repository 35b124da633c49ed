/*
 * Answers the detail of a damage stage, adding damage and reward levels to the common detail.
 * EventStageDetailEntity inherits these fields.
 */
namespace VEM.Network.Domain;

public class EnchantQuestStageDetailRepository : IResult
{
    public EnchantQuestStageDetailEntity result = new();
}

public class EnchantQuestStageDetailEntity : QuestStageDetailResultEntity
{
    public long highest_total_damage;
    public EnchantRewardListEntity[] hp_step_reward_list = [];
    public EnchantQuestHpStepData[] hp_step_data = [];
}
