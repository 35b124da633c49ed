namespace VEM.Quest;

/// <summary>The view in which the player chooses how often to refill stamina.</summary>
[FromTemplate]
public abstract class StaminaConfirmView : PopupViewBase
{
    const int UseButton = 2;

    StepCountView stepCountView = null!;
    CommonIconView iconView = null!;
    VEMTextLabel nameText = null!;
    protected VEMTextLabel haveCountText = null!;
    VEMTextLabel staminaBeforeValueText = null!;
    VEMTextLabel staminaAfterValueText = null!;

    public SKColor ValueColorDefault { get; set; }

    /// <summary>The colour of values that go down.</summary>
    public SKColor ValueColorSub { get; set; }

    /// <summary>The colour of values that go up.</summary>
    public SKColor ValueColorAdd { get; set; }

    public Observable<StepCountBtn> OnClickStep => stepCountView.OnClickBtn;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        stepCountView.Initialize();
    }

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var confirm = (StaminaConfirmModel)model;
        IStaminaMaterialModel material = confirm.Material;
        iconView.UpdateIcon(material.GetThumbPath(), material.ItemId, 0, material.Rarity, isCommon: false).Forget();
        nameText.SetText(material.ItemName);
        staminaBeforeValueText.SetText($"{confirm.StaminaCount}");
        btns[UseButton].UpdateInteractable(confirm.SelectCountMax > 0);
    }

    public void UpdateCount(int count, int max)
    {
        stepCountView.UpdateView(count);
        stepCountView.SetButtonInteractable(StepCountBtn.MinBtn, max > 0 && count != 1);
        stepCountView.SetButtonInteractable(StepCountBtn.MinusBtn, max > 0 && count != 1);
        stepCountView.SetButtonInteractable(StepCountBtn.PlusBtn, max > 0 && count != max);
        stepCountView.SetButtonInteractable(StepCountBtn.MaxBtn, max > 0 && count != max);
    }

    public void UpdateStamina(int before, int after) => ShowAfter(staminaAfterValueText, before, after);

    protected void ShowAfter(VEMTextLabel label, int before, int after)
    {
        label.SetText($"{after}");
        label.SetColor(
            after < before ? ValueColorSub
            : after > before ? ValueColorAdd
            : ValueColorDefault
        );
    }
}
