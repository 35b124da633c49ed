namespace VEM.Equipment;

/// <summary>One parameter of a piece: its name, its value, and by how much the value would rise.</summary>
[FromTemplate]
public sealed class EquipStatusParamView : Component
{
    const float RiseGap = 10;

    VEMTextLabel paramName = null!;
    VEMTextLabel paramValue = null!;
    VEMTextLabel paramUpValue = null!;

    /// <summary>The text that replaces the normal one if the value includes the wearer's bonus for this type of weapon.</summary>
    VEMTextLabel paramSpNum = null!;

    public EquipParameterType ParamType { get; private set; } = EquipParameterType.MAX;

    public static string GetParamName(EquipParameterType type) =>
        type switch
        {
            EquipParameterType.HP => TextManager.GetText(TextType.CHARA_PARAM_HP),
            EquipParameterType.ATK => TextManager.GetText(TextType.CHARA_PARAM_ATK),
            EquipParameterType.EX => TextManager.GetText(TextType.CHARA_PARAM_EXUP),
            EquipParameterType.CRT => TextManager.GetText(TextType.CHARA_PARAM_CRT),
            EquipParameterType.START_EX => TextManager.GetText(TextType.CHARA_PARAM_STARTEX),
            EquipParameterType.WAIT => TextManager.GetText(TextType.CHARA_PARAM_CT),
            _ => "",
        };

    /// <summary>Shows a value. The critical rate is shown as a percentage.</summary>
    /// <param name="upValue">By how much the value would rise, or the new value. It is hidden if it isn't above 0.</param>
    /// <param name="isPuls">Whether <paramref name="upValue"/> is a difference. Otherwise it is the new value.</param>
    public void SetParamText(EquipParameterType type, int value, int upValue = 0, bool isPuls = true) =>
        Write(
            type,
            Format(type, value),
            upValue > 0 ? (isPuls && type != EquipParameterType.WAIT ? "+" : "") + Format(type, upValue) : "",
            special: ""
        );

    /// <summary>Shows a parameter of a piece, including the wearer's bonus.</summary>
    public void Show(EquipDataModel piece, EquipParameterType type)
    {
        int value = piece.GetParameter(type);
        if (type == EquipParameterType.ATK && piece.IsSpFlg)
            SetParamSpText(type, value + piece.SpAttackBonus);
        else
            SetParamText(type, value);
    }

    public void SetParamSpText(EquipParameterType type, int value) => Write(type, value: "", rise: "", Format(type, value));

    void Write(EquipParameterType type, string value, string rise, string special)
    {
        ParamType = type;
        paramName.SetText(GetParamName(type));
        paramValue.SetTextOrHide(value);
        paramUpValue.SetTextOrHide(rise);
        paramSpNum.SetTextOrHide(special);
        float room = rise.Length > 0 ? paramUpValue.GetPreferredWidth() + RiseGap : 0;
        paramValue.Place.OffsetMax = paramUpValue.Place.OffsetMax - new Vector2(room, 0);
    }

    static string Format(EquipParameterType type, int value) =>
        type switch
        {
            EquipParameterType.CRT => $"{value / 100f:0.00}％",
            // Equipment reduces the wait, so the value is shown with the opposite sign.
            EquipParameterType.WAIT => $"{-value}",
            _ => $"{value}",
        };
}
