namespace VEM.Equipment;

public sealed class PopupEquipEnchantReleaseView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel messageText = null!;

    [FromTemplate]
    EquipCommonIconView equipIcon = null!;

    [FromTemplate]
    EnchantRowsView rows = null!;

    public void Show(PopupEquipEnchantReleaseModel model)
    {
        messageText.SetText(model.Message);
        equipIcon.Show(model.Piece).Forget();
        rows.Show(model.FrameSkillPairModels, EnchantTarget.All);
    }
}
