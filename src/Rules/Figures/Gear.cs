using VEM.Network.Domain;

namespace VEM.Rules.Figures;

/// <summary>The wire's <c>parameter_type</c>: what a piece of equipment can add.</summary>
public enum Parameter
{
    Hp = 0,
    Attack = 1,
    ExRate = 2,
    Critical = 3,
    FirstEx = 4,
    Wait = 5,
}

/// <summary>What worn pieces add to a character's status. The sums are single-precision, as the power's formula takes them.</summary>
/// <param name="Wait">By how much the wait is shorter.</param>
public readonly record struct Gear(float Hp, float Attack, float ExRate, float Critical, float FirstEx, float Wait, int EnchantPower)
{
    /// <summary>The plain parameters of pieces; what their enchants add is part of the wearer's own status.</summary>
    /// <param name="favoredKinds">The kinds of weapons with which the wearer does better.</param>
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
