using VEM.Network.Domain;

namespace VEM.Rules.Stats;

/// <summary>The protocol's <c>parameter_type</c>: the values that equipment can raise.</summary>
public enum EquipmentParameter
{
    Hp = 0,
    Attack = 1,
    ExRate = 2,
    Critical = 3,
    FirstEx = 4,
    Wait = 5,
}

/// <summary>
/// What equipment adds to a character's status. The sums have single precision, because the formula of the power needs it.
/// </summary>
/// <param name="Wait">How much shorter the wait is.</param>
public readonly record struct EquipmentStats(
    float Hp,
    float Attack,
    float ExRate,
    float Critical,
    float FirstEx,
    float Wait,
    int EnchantPower
)
{
    /// <summary>The basic parameters of some pieces, without enchants, which are part of the wearer's own status.</summary>
    /// <param name="favoredKinds">The kinds of weapons that give the wearer a bonus.</param>
    public static EquipmentStats Of(IReadOnlyCollection<EquipListEntity> pieces, IReadOnlyCollection<int> favoredKinds)
    {
        int bonus = pieces
            .Where(piece => favoredKinds.Contains(piece.equip_type))
            .Sum(piece => Bonus.OfFavoredWeapon(ValueOf(piece, EquipmentParameter.Attack)));
        return new EquipmentStats(
            Sum(EquipmentParameter.Hp),
            Sum(EquipmentParameter.Attack) + bonus,
            Sum(EquipmentParameter.ExRate),
            Sum(EquipmentParameter.Critical),
            Sum(EquipmentParameter.FirstEx),
            Sum(EquipmentParameter.Wait),
            pieces.SelectMany(Bonus.OpenEnchants).Sum(enchant => enchant.power)
        );

        int Sum(EquipmentParameter parameter) => pieces.Sum(piece => ValueOf(piece, parameter));
    }

    static int ValueOf(EquipListEntity piece, EquipmentParameter parameter) =>
        Array.Find(piece.parameter_list, each => each.parameter_type == (int)parameter)?.parameter_value ?? 0;
}
