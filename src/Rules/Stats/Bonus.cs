using VEM.Network.Domain;

namespace VEM.Rules.Stats;

/// <summary>The enchants that raise a status value, by the protocol's <c>effect_type</c>. All others only work in battle.</summary>
public enum StatusEnchant
{
    Attack = 4000,
    Hp = 4001,
    FirstEx = 4002,
    Critical = 4004,
}

/// <summary>Bonuses that previews and the server must round in the same way.</summary>
public static class Bonus
{
    /// <summary>The share of a weapon's attack that is added again if it is of the wearer's favoured kind.</summary>
    public const float SpAddParam = 0.5f;

    public static int OfFavoredWeapon(int attack) => (int)MathF.Ceiling(SpAddParam * attack);

    /// <param name="percent">The sum of the rates of all love levels that have been reached.</param>
    public static int OfLove(float percent, int value) => (int)MathF.Ceiling(percent * 0.01f * value);

    /// <summary>The total of one piece's enchants of the same kind; for the critical rate, in percent.</summary>
    /// <param name="bare">The wearer's value without equipment.</param>
    public static float OfEnchants(StatusEnchant kind, IEnumerable<float> values, int bare) =>
        kind switch
        {
            StatusEnchant.Critical => values.Aggregate(0f, (sum, value) => sum + value),
            StatusEnchant.FirstEx => values.Aggregate(0f, (sum, value) => sum + MathF.Ceiling(value)),
            _ => MathF.Ceiling(values.Aggregate(0f, (share, value) => share + value / 100) * bare),
        };

    /// <inheritdoc cref="OfEnchants(StatusEnchant, IEnumerable{float}, int)"/>
    public static float OfEnchants(StatusEnchant kind, EquipListEntity piece, int bare) =>
        OfEnchants(
            kind,
            OpenEnchants(piece).Where(enchant => enchant.effect_type == (int)kind).Select(enchant => enchant.effect_value),
            bare
        );

    internal static IEnumerable<EquipEnchantSkillEntity> OpenEnchants(EquipListEntity piece) =>
        piece.enchant_frame_list.Where(frame => frame.is_enchant_release.IsSet()).Select(frame => frame.enchant_data);
}
