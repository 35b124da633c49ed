namespace VEM.Equipment;

public sealed class PopupEquipExpansionCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel currentCountText = null!;

    [FromTemplate]
    VEMTextLabel lostCountText = null!;

    [FromTemplate]
    VEMTextLabel currentFrameText = null!;

    [FromTemplate]
    VEMTextLabel expansionFrameText = null!;

    [FromTemplate]
    SceneObject attentionText = null!;

    [FromTemplate]
    StepCountView stepCountView = null!;

    public Observable<StepCountBtn> OnClickStep => stepCountView.OnClickBtn;

    /// <summary>What cannot be paid has no values afterwards: both read 0.</summary>
    public void Show(PopupEquipExpansionCheckModel offer)
    {
        currentCountText.SetText($"{offer.CurrentLuxCount}");
        lostCountText.SetText($"{(offer.IsLack ? 0 : offer.LostLuxCount)}");
        currentFrameText.SetText($"{offer.CurrentFrameCount}");
        expansionFrameText.SetText($"{(offer.IsLack ? 0 : offer.ExpansionFrameCount)}");
        attentionText.SetActive(offer.IsLack);
        btns[(int)PopupEquipExpansionCheckModelButtons.YES].UpdateInteractable(!offer.IsLack);
        stepCountView.Initialize();
        stepCountView.UpdateView(offer.SelectCount);
        stepCountView.SetButtonInteractable(StepCountBtn.MinBtn, offer.CanLower);
        stepCountView.SetButtonInteractable(StepCountBtn.MinusBtn, offer.CanLower);
        stepCountView.SetButtonInteractable(StepCountBtn.PlusBtn, offer.CanRaise);
        stepCountView.SetButtonInteractable(StepCountBtn.MaxBtn, offer.CanRaise);
    }
}
