/*
 * Carries the slots and their target to the confirmation; list positions must match the target's
 * SelectIndex.
 */
namespace VEM.Equipment;

/// <param name="frames">As they will be.</param>
public sealed class PopupEquipEnchantChangeCheckModel(IReadOnlyList<EquipEnchantFrameSkillPairModel> frames, EnchantTarget target)
    : PopupQuestionModel
{
    public IReadOnlyList<EquipEnchantFrameSkillPairModel> FrameSkillPairModels => frames;
    public EnchantTarget Target => target;
}
