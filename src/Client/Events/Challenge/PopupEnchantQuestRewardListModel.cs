namespace VEM.Events;

/// <summary>The rewards of at least one stage, a tab for each.</summary>
public sealed class PopupEnchantQuestRewardListModel(IReadOnlyList<EnchantRewardListItemModel> stages)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    readonly ListModel[] rewardList = [.. stages.Select(stage => stage.Rows())];

    public TabModel TabModel { get; } = TabModel.Of([.. stages.Select(stage => stage.StageName)], selected: 0);
    public ListModel CurrentListModel => rewardList[TabModel.GetSelectedTabValue()];
    public int MyStepIndex => stages[TabModel.GetSelectedTabValue()].MyStepIndex;

    public override void Dispose()
    {
        TabModel.Dispose();
        foreach (ListModel list in rewardList)
            list.Dispose();
        base.Dispose();
    }
}
