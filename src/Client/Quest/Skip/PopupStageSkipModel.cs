namespace VEM.Quest;

/// <summary>How many runs of a stage the player is about to skip: from one to all that can be paid, or else none.</summary>
/// <param name="stageName">Shown where the screen behind does not say which stage is meant.</param>
public sealed class PopupStageSkipModel(SkipPrice price, string stageName = "")
    : PopupModel(
        PopupController.TopLayer,
        [new(DialogButton.Yes, Se.Decide), new(DialogButton.No, Se.Cancel), new(DialogButton.Close, Se.Cancel)],
        autoHide: true
    )
{
    readonly ReactiveProperty<int> useNum = new(Math.Min(1, price.MostRuns));

    public SkipPrice Price => price;
    public string StageName => stageName;
    public ReadOnlyReactiveProperty<int> UseNum => useNum;

    /// <summary>What would be left. Where not one run can be paid it is that of one run, and so tells how much is missing.</summary>
    public int AfterNum => price.Held - Math.Max(1, useNum.Value) * price.PerRun;

    public bool CanStep(StepCountBtn step) => CountAfter(step) != useNum.Value;

    public void Step(StepCountBtn step) => useNum.Value = CountAfter(step);

    int CountAfter(StepCountBtn step)
    {
        int wanted = step switch
        {
            StepCountBtn.MinBtn => 1,
            StepCountBtn.MinusBtn => useNum.Value - 1,
            StepCountBtn.PlusBtn => useNum.Value + 1,
            _ => price.MostRuns,
        };
        return Math.Min(Math.Max(wanted, 1), price.MostRuns);
    }
}
