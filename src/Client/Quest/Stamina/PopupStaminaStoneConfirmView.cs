namespace VEM.Quest;

public sealed class PopupStaminaStoneConfirmView : StaminaConfirmView
{
    /// <summary>The price of the chosen refill.</summary>
    [FromTemplate]
    VEMTextLabel costCountText = null!;

    [FromTemplate]
    VEMTextLabel beforePaidStone = null!;

    [FromTemplate]
    VEMTextLabel afterPaidStone = null!;

    [FromTemplate]
    VEMTextLabel beforeFreeStone = null!;

    [FromTemplate]
    VEMTextLabel afterFreeStone = null!;

    [FromTemplate]
    ButtonWrapper infoButton = null!;

    /// <summary>Asks for the list of prices.</summary>
    public Observable<Unit> OnClickInfoButton => infoButton.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var confirm = (PopupStaminaStoneConfirmModel)model;
        haveCountText.SetText($"{confirm.FreeStoneCount + confirm.PaidStoneCount}");
        beforePaidStone.SetText($"{confirm.PaidStoneCount}");
        beforeFreeStone.SetText($"{confirm.FreeStoneCount}");
    }

    public void UpdateCost(int cost) => costCountText.SetText($"{cost}");

    public void UpdatePaidStone(int before, int after) => ShowAfter(afterPaidStone, before, after);

    public void UpdateFreeStone(int before, int after) => ShowAfter(afterFreeStone, before, after);
}
