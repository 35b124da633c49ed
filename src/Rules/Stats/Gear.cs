using VEM.Network.Domain;

namespace VEM.Rules.Stats;

/// <summary>The protocol's <c>parameter_type</c>: the values that equipment can raise.</summary>
public enum Parameter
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
public readonly record struct Gear(float Hp, float Attack, float ExRate, float Critical, float FirstEx, float Wait, int EnchantPower)
{
    /// <summary>The basic parameters of some pieces, without enchants, which are part of the wearer's own status.</summary>
    /// <param name="favoredKinds">The kinds of weapons that give the wearer a bonus.</param>
    public static Gear Of(IReadOnlyCollection<EquipListEntity> pieces, IReadOnlyCollection<int> favoredKinds)
    {
        int bonus = pieces
            .Where(piece => favoredKinds.Contains(piece.equip_type))
            .Sum(piece => Bonus.OfFavoredWeapon(ValueOf(piece, Parameter.Attack)));
        return new Gear(
            Sum(Parameter.Hp),
            Sum(Parameter.Attack) + bonus,
            Sum(Parameter.ExRate),
            Sum(Parameter.Critical),
            Sum(Parameter.FirstEx),
            Sum(Parameter.Wait),
            pieces.SelectMany(Bonus.OpenEnchants).Sum(enchant => enchant.power)
        );

        int Sum(Parameter parameter) => pieces.Sum(piece => ValueOf(piece, parameter));
    }

    static int ValueOf(EquipListEntity piece, Parameter parameter) =>
        Array.Find(piece.parameter_list, each => each.parameter_type == (int)parameter)?.parameter_value ?? 0;
}
