/*
 * Shows the new enchantments with those outside the target in grey, and leaves the answer to the
 * caller that asked.
 */
namespace VEM.Equipment;

/// <param name="frames">The enchantment slots with the new enchantments.</param>
public sealed class PopupEquipEnchantChangeCheckModel(IReadOnlyList<EquipEnchantFrameSkillPairModel> frames, EnchantTarget target)
    : PopupQuestionModel
{
    /// <summary>
    /// The position in this list is compared with the target's SelectIndex, so the list must
    /// already be narrowed by the target's Among. With the rare slot mixed in, row numbers could
    /// point at the wrong enchantment.
    /// </summary>
    public IReadOnlyList<EquipEnchantFrameSkillPairModel> FrameSkillPairModels => frames;
    public EnchantTarget Target => target;
}

[FromTemplate]
public sealed class PopupEquipEnchantChangeCheckView : PopupViewBase
{
    EnchantRowsView rows = null!;

    public void Show(PopupEquipEnchantChangeCheckModel model) => rows.Show(model.FrameSkillPairModels, model.Target);
}

/// <summary>Asks for a confirmation before newly drawn enchantments replace the old ones.</summary>
public sealed class PopupEquipEnchantChangeCheckPresenter()
    : PopupPresenterBase<PopupEquipEnchantChangeCheckModel, PopupEquipEnchantChangeCheckView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantChangeCheck.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantChangeCheckModel model, PopupEquipEnchantChangeCheckView view)
    {
        view.Show(model);
        return Task.CompletedTask;
    }
}
