namespace VEM.Equipment;

/// <summary>A draw that waits on the server, with all frames before and after it.</summary>
public abstract class PopupEquipEnchantDrawModel(EquipEnchantDataModel data, EquipEnchantExecResultEntity draw)
    : PopupEquipEnchantModel(data)
{
    public EquipEnchantFrameSkillPairModel[] Before => Data.Ranges.Pair(Draw.enchant_frame_list);
    public EquipEnchantFrameSkillPairModel[] After => Data.Ranges.Pair(Draw.lottery_enchant_frame_list);

    protected EquipEnchantExecResultEntity Draw { get; set; } = draw;
}

/// <summary>A draw that was left waiting at an earlier visit.</summary>
public sealed class PopupEquipEnchantRecoveryModel(EquipEnchantDataModel data, EquipEnchantExecResultEntity draw)
    : PopupEquipEnchantDrawModel(data, draw)
{
    public override EnchantTarget Target => EnchantTarget.Guess(Before, After);
}
