namespace VEM.Equipment;

/// <summary>Newly drawn enchantments that the player hasn't adopted or discarded yet, together with the old ones.</summary>
public abstract class PopupEquipEnchantDrawModel(EquipEnchantDataModel data, EquipEnchantExecResultEntity draw)
    : PopupEquipEnchantModel(data)
{
    public EquipEnchantFrameSkillPairModel[] Before => Data.Ranges.Pair(Draw.enchant_frame_list);
    public EquipEnchantFrameSkillPairModel[] After => Data.Ranges.Pair(Draw.lottery_enchant_frame_list);

    protected EquipEnchantExecResultEntity Draw { get; set; } = draw;
}

/// <summary>New enchantments that were drawn before the smithy was last closed.</summary>
public sealed class PopupEquipEnchantRecoveryModel(EquipEnchantDataModel data, EquipEnchantExecResultEntity draw)
    : PopupEquipEnchantDrawModel(data, draw)
{
    public override EnchantTarget Target => EnchantTarget.Guess(Before, After);
}
