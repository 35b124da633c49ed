using VEM.Network.Domain;

namespace VEM.Rules.Stats;

/// <summary>The current values of a character. Lists, previews and battles all calculate her totals and her power here.</summary>
/// <param name="Status">The character's own values, including enchants and the love bonus.</param>
/// <param name="SecondSkillLevel">0 while that skill is locked.</param>
public sealed record CharacterStats(UnitStatusEntity Status, EquipmentStats Equipment, int FirstSkillLevel, int SecondSkillLevel)
{
    const float NeutralWait = 18;
    const float NeutralExRate = 50;

    StatusEntity Own => Status.base_data;
    StatusEntity Love => Status.add_love_lv;

    /// <summary>Returns the character's values in battle.</summary>
    public StatusEntity Total() =>
        new()
        {
            hp = Own.hp + Love.hp + (long)Equipment.Hp,
            attack = Own.attack + Love.attack + (int)Equipment.Attack,
            critical = Own.critical + Love.critical + (int)Equipment.Critical,
            init_ex_gauge = Own.init_ex_gauge + Love.init_ex_gauge + (int)Equipment.FirstEx,
            max_ex_gauge = Own.max_ex_gauge,
            ex_gauge_rate = Own.ex_gauge_rate + Love.ex_gauge_rate + (int)Equipment.ExRate,
            min_wt = Math.Max(1, Own.min_wt - Love.min_wt - (int)Equipment.Wait),
            max_wt = Math.Max(1, Own.max_wt - Love.max_wt - (int)Equipment.Wait),
            weight = Own.weight,
        };

    /// <summary>
    /// A single number for her strength. Single precision and the order of the operations matter: previews must give the same result.
    /// </summary>
    public int Power()
    {
        float bothWaits = MathF.Max(2, Own.min_wt - Love.min_wt - Equipment.Wait + Own.max_wt - Love.max_wt);
        float pace = MathF.Pow(NeutralWait / (bothWaits * 0.5f), 2.5f);
        float exRate = MathF.Pow((Equipment.ExRate + (Own.ex_gauge_rate + Love.ex_gauge_rate)) / NeutralExRate, 1.5f);
        float hp = Equipment.Hp + (Own.hp + Love.hp);
        float attack = Equipment.Attack + (Own.attack + Love.attack);
        float firstEx = Equipment.FirstEx + (Own.init_ex_gauge + Love.init_ex_gauge);
        float critical = (Equipment.Critical + (Own.critical + Love.critical)) / 100;
        float hit = attack * 1.5f * critical / 100 + attack * (100 - critical) / 100;
        return (int)(
            hp
            + pace * hit * 5
            + firstEx * 5
            + pace * exRate * 450
            + FirstSkillLevel * 400
            + SecondSkillLevel * 500
            + Equipment.EnchantPower
        );
    }
}
