/*
 * Carries the attack and HP bonus of one character, as Theme.BonusOf sums it up, and turns it into
 * client records for lists or applies it to a battle member.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The bonus of a character in a theme event, in hundredths of a percent. Lists and battles use the same one.</summary>
public sealed record ThemeBonus(int Attack, int Hp)
{
    const int Whole = 10_000;
    const int OnAttack = 1;
    const int OnHp = 2;

    public int Total => Attack + Hp;

    public ThemeEventBuffEntity[] AsBuffs() =>
        [
            .. new ThemeEventBuffEntity[]
            {
                new() { effect_type = OnAttack, effect_value = Attack },
                new() { effect_type = OnHp, effect_value = Hp },
            }.Where(buff => buff.effect_value > 0),
        ];

    /// <summary>
    /// Builds on AsBuffs, so a bonus of 0 gets no text. A value of 1250 reads as +12.5%.
    /// </summary>
    public ThemeUnitEffectEntity[] AsEffects() =>
        [
            .. AsBuffs()
                .Select(buff => new ThemeUnitEffectEntity
                {
                    effect_rate = buff.effect_value,
                    effect_rate_text = FormattableString.Invariant(
                        $"{(buff.effect_type == OnAttack ? "攻撃力" : "HP")}+{buff.effect_value / 100.0}%"
                    ),
                }),
        ];

    public void Raise(BattleStartUnitListEntity member) =>
        (member.attack, member.hp) = (Raised(member.attack, Attack), Raised(member.hp, Hp));

    /// <summary>
    /// 1,234 with a rate of 1,500 becomes 1,419, rounded down. The product needs long: 200,000 *
    /// 11,500 is already too large for int.
    /// </summary>
    static int Raised(int value, int rate) => (int)((long)value * (Whole + rate) / Whole);
}
