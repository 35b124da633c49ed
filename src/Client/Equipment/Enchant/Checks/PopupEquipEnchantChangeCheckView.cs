/*
 * Hands the model's slots and target to the rows, which grey uncovered ones.
 */
namespace VEM.Equipment;

public sealed class PopupEquipEnchantChangeCheckView : PopupViewBase
{
    [FromTemplate]
    EnchantRowsView rows = null!;

    public void Show(PopupEquipEnchantChangeCheckModel model) => rows.Show(model.FrameSkillPairModels, model.Target);
}
