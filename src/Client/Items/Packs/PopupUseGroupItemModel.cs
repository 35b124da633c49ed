namespace VEM.Items;

/// <summary>How often a pack is to be used. The count is confirmed with <see cref="DialogButton.Yes"/>.</summary>
/// <param name="cost">How many of the pack one use takes.</param>
public sealed class PopupUseGroupItemModel(RewardDetail pack, int cost) : PopupQuestionModel
{
    public RewardDetail Pack => pack;
    public int UseCount { get; private set; } = 1;
    public int MaxUseCount => pack.HaveCount / Math.Max(1, cost);

    public void Step(StepCountBtn button) => UseCount = button.Step(UseCount, MaxUseCount);
}
