namespace VEM.Quest;

public sealed class PopupStaminaItemConfirmView : StaminaConfirmView
{
    [FromTemplate]
    VEMTextLabel haveBeforeValueText = null!;

    [FromTemplate]
    VEMTextLabel haveAfterValueText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        string count = $"{((PopupStaminaItemConfirmModel)model).Material.HasCount}";
        haveCountText.SetText(count);
        haveBeforeValueText.SetText(count);
    }

    public void UpdateHave(int before, int after) => ShowAfter(haveAfterValueText, before, after);
}
