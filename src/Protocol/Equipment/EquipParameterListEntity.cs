namespace VEM.Network.Domain;

/// <summary>
/// One status value of a piece: 0 HP, 1 attack, 2 EX gain, 3 critical (hundredths of a percent), 4 first EX, 5 wait, 6 weight.
/// </summary>
public class EquipParameterListEntity
{
    public int parameter_type;
    public int parameter_value;
}
