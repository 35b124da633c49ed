namespace VEM.Equipment;

public enum PopupEquipExpansionCheckModelButtons
{
    NO = 0,
    YES = 1,
    Close = 2,
}

/// <summary>The offer of more slots for equipment. They are sold in steps of several slots.</summary>
/// <param name="expansionCost">The number of slots that one expansion step adds.</param>
/// <param name="luxCost">The price of one expansion step.</param>
/// <param name="expandedCountLimit">The number of expansion steps that are left.</param>
public sealed class PopupEquipExpansionCheckModel(int currentFrame, int expansionCost, int currentLux, int luxCost, int expandedCountLimit)
    : PopupModel(
        PopupLayer.First,
        [
            new((int)PopupEquipExpansionCheckModelButtons.NO, Se.Cancel),
            new((int)PopupEquipExpansionCheckModelButtons.YES, Se.Decide),
            new((int)PopupEquipExpansionCheckModelButtons.Close, Se.Cancel),
        ],
        autoHide: true
    )
{
    /// <summary>The number of expansion steps that the player has chosen.</summary>
    public int SelectCount { get; private set; } = 1;
    public int CurrentLuxCount => currentLux;
    public int CurrentFrameCount => currentFrame;

    /// <summary>The money that would be left after the purchase.</summary>
    public long LostLuxCount => currentLux - (long)SelectCount * luxCost;
    public int ExpansionFrameCount => currentFrame + SelectCount * expansionCost;
    public bool IsLack => LostLuxCount < 0;
    public bool CanLower => SelectCount > 1;
    public bool CanRaise => SelectCount < expandedCountLimit;

    public void SetExpandedCountValue(StepCountBtn button)
    {
        int wanted = button switch
        {
            StepCountBtn.MinBtn => 1,
            StepCountBtn.MinusBtn => SelectCount - 1,
            StepCountBtn.PlusBtn => SelectCount + 1,
            _ => currentLux / luxCost,
        };
        SelectCount = Math.Max(1, Math.Min(wanted, expandedCountLimit));
    }
}

[FromTemplate]
public sealed class PopupEquipExpansionCheckView : PopupViewBase
{
    VEMTextLabel currentCountText = null!;
    VEMTextLabel lostCountText = null!;
    VEMTextLabel currentFrameText = null!;
    VEMTextLabel expansionFrameText = null!;
    SceneObject attentionText = null!;
    StepCountView stepCountView = null!;

    public Observable<StepCountBtn> OnClickStep => stepCountView.OnClickBtn;

    public void Show(PopupEquipExpansionCheckModel offer)
    {
        currentCountText.SetText($"{offer.CurrentLuxCount}");
        lostCountText.SetText(offer.IsLack ? "--" : $"{offer.LostLuxCount}");
        currentFrameText.SetText($"{offer.CurrentFrameCount}");
        expansionFrameText.SetText($"{offer.ExpansionFrameCount}");
        attentionText.SetActive(offer.IsLack);
        btns[(int)PopupEquipExpansionCheckModelButtons.YES].UpdateInteractable(!offer.IsLack);
        stepCountView.UpdateView(offer.SelectCount);
        stepCountView.SetButtonInteractable(StepCountBtn.MinBtn, offer.CanLower);
        stepCountView.SetButtonInteractable(StepCountBtn.MinusBtn, offer.CanLower);
        stepCountView.SetButtonInteractable(StepCountBtn.PlusBtn, offer.CanRaise);
        stepCountView.SetButtonInteractable(StepCountBtn.MaxBtn, offer.CanRaise);
    }
}

/// <summary>Lets the player choose how many more slots for equipment to buy.</summary>
public sealed class PopupEquipExpansionCheckPresenter()
    : PopupPresenterBase<PopupEquipExpansionCheckModel, PopupEquipExpansionCheckView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipExpansionCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipExpansionCheckModel model, PopupEquipExpansionCheckView view)
    {
        view.Show(model);
        On(view.OnClickStep, Step, Se.Select);
        return Task.CompletedTask;

        void Step(StepCountBtn button)
        {
            model.SetExpandedCountValue(button);
            view.Show(model);
        }
    }
}
