namespace VEM.Equipment;

/// <summary>A fresh draw, in whose place the player may draw another.</summary>
public sealed class PopupEquipEnchantResultModel(
    EquipEnchantDataModel data,
    EnchantTarget target,
    EquipEnchantExecResultEntity draw,
    Func<Task<EquipEnchantExecResultEntity>> enchantExecAction
) : PopupEquipEnchantDrawModel(data, draw)
{
    public override EnchantTarget Target => target;

    /// <summary>The draw is too good to be replaced without a warning.</summary>
    public bool IsOpenRecomfirmPopup => Draw.confirm_popup_flag > 0;

    /// <summary>Until when a muted check stays silent, in the server's words.</summary>
    public string ResetDate => Draw.reset_date;

    public async Task DrawAgain() => Draw = await enchantExecAction();
}
