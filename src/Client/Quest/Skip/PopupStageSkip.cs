namespace VEM.Quest;

/// <summary>
/// The number of runs of a stage to skip: at least one, and at most as many as the player can pay for. It is 0 if the player can't pay for
/// any.
/// </summary>
/// <param name="stageName">The name of the stage, if the screen behind doesn't show it; otherwise "".</param>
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

    /// <summary>
    /// What remains after the skip. If the player can't pay for a single run, this is negative and shows how much is missing.
    /// </summary>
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

[FromTemplate]
public sealed class PopupStageSkipView : PopupViewBase
{
    VEMTextLabel stageNameText = null!;
    VEMTextLabel bodyText = null!;
    StepCountView stepper = null!;
    SceneObject staminaMark = null!;
    SceneObject challengeMark = null!;
    SpriteView itemIcon = null!;
    VEMTextLabel itemNameText = null!;
    VEMTextLabel beforeNum = null!;
    VEMTextLabel afterNum = null!;

    [FromTemplate]
    SKColor lackColor;

    public Observable<StepCountBtn> OnStep => stepper.OnClickBtn;

    ButtonWrapper YesButton => btns[0];

    public override Task UpdateView(IModel model)
    {
        var skip = (PopupStageSkipModel)model;
        SkipPrice price = skip.Price;
        stageNameText.SetTextOrHide(skip.StageName);
        bodyText.SetText(price.Question);
        itemNameText.SetText(price.Name);
        beforeNum.SetText($"{price.Held}");
        staminaMark.SetActive(price.IsStamina);
        challengeMark.SetActive(price is { IsStamina: false, ItemPath: "" });
        if (price.ItemPath.Length > 0)
            itemIcon.UpdateRender(price.ItemPath).Forget();
        if (skip.AfterNum < 0)
            afterNum.SetColor(lackColor);
        return base.UpdateView(model);
    }

    public void UpdateCount(PopupStageSkipModel skip)
    {
        stepper.UpdateView(skip.UseNum.CurrentValue, skip.CanStep);
        afterNum.SetText($"{skip.AfterNum}");
        YesButton.UpdateInteractable(skip.UseNum.CurrentValue > 0);
    }
}

/// <summary>Asks how many runs to skip, for all kinds of quests.</summary>
public sealed class PopupStageSkipPresenter()
    : PopupPresenterBase<PopupStageSkipModel, PopupStageSkipView>("Assets/Prefabs/Popup/Quest/PopupStageSkip.prefab")
{
    protected override async Task Setup(PopupStageSkipModel model, PopupStageSkipView view)
    {
        await view.UpdateView(model);
        Bind(model.UseNum, _ => view.UpdateCount(model));
        // A held button keeps sending steps at the end of the range. `CanStep` filters them out.
        On(view.OnStep.Where(model.CanStep), model.Step, Se.Select);
    }
}
