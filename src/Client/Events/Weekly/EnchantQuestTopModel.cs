namespace VEM.Events;

public sealed class EnchantQuestTopModel : IModel
{
    public EnchantQuestListItemModel[] Stages { get; private set; } = [];

    /// <summary>The rewards for damage, in the order of the stages.</summary>
    public EnchantRewardListItemModel[] RewardList { get; private set; } = [];

    public void InjectData(EnchantQuestTopEntity top)
    {
        Stages = [.. top.stage_list.Select((stage, place) => new EnchantQuestListItemModel(stage, place))];
        RewardList = EnchantRewardListItemModel.Of(top.reward_list, Stages.Select(stage => (stage.TotalDamege, stage.DifficultyText)));
    }
}
