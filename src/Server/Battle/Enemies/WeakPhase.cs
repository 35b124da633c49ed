using System.Text.Json.Serialization;
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A phase in which a boss announces a special skill. It uses the skill unless its weak gauge is emptied in time.</summary>
/// <param name="Countdown">The CT until the special skill.</param>
/// <param name="OnBreak">The effects on the boss when the gauge is empty.</param>
/// <param name="Special">If it is null, the skill of the previous phase is used.</param>
/// <param name="Crowd">How much a blow on several targets counts: 50 is the square root of their number, 100 the number itself.</param>
public sealed record WeakPhase(
    Term<PreTrigger> When,
    Points Gauge,
    int Countdown,
    Term<WeakGaugeDecrease>[] WornBy,
    Effect[] OnBreak,
    Skill? Special = null,
    int Crowd = 0
)
{
    const int BrokenFor = 20;
    const string CrowdText = "一度に当てた敵が多いほど大きくけずれる";

    /// <summary>The text about what lowers the gauge.</summary>
    internal string WearText(Strength strength) => WornBy.Listed(strength) + (Crowd > 0 ? $"\n{CrowdText}" : "");

    /// <param name="sideHp">The total HP of the boss's wave without any damage. The battle needs thresholds in points.</param>
    internal BattleStartWeakGaugeData AsRecord(int breakId, int specialId, Strength strength, long sideHp)
    {
        long threshold = When.Word == PreTrigger.HP ? sideHp * When.Read()[1] / Chance.Certain : When.Read()[1];
        int gauge = Gauge.At(strength);
        return new BattleStartWeakGaugeData
        {
            weak_gauge_id = breakId,
            weak_skill_id = breakId,
            special_skill_id = specialId,
            // The warning has one line for it.
            detail = WearText(strength).Replace("効き目は", ""),
            gauge_count = gauge,
            // So that a single blow can't end a phase.
            decrease_limit = (gauge + 1) / 2,
            gauge_recovery_time = BrokenFor,
            trigger = [new() { warning_trigger_type = When.Number, warning_trigger_value_1 = threshold }],
            decrease_coefficient = Crowd > 0 ? [new() { decrease_coefficient_value_1 = Crowd * Chance.Certain / 100 }] : [],
            decrease = [.. WornBy.Select(rule => Decrease(rule, rule.At(strength)))],
            great_technique_trigger =
            [
                new() { great_technique_trigger_type = (int)ActiveTrigger.CT, great_technique_trigger_value_1 = Countdown },
            ],
        };
    }

    static BattleStartWeakGaugeDecrease Decrease(Term<WeakGaugeDecrease> rule, TermValues values) =>
        new()
        {
            decrease_type = rule.Number,
            decrease_value_1 = values[1],
            decrease_value_2 = values[2],
        };
}

/// <summary>An amount of damage that is the only value in its row, such as <c>8x</c>.</summary>
[JsonConverter(typeof(WrittenConverter))]
public sealed class Points : IWritten<Points>
{
    readonly Amount amount;

    Points(Amount amount) => this.amount = amount;

    public static Points Parse(string line) => new(Amount.Parse(line, isPercent: false));

    public int At(Strength strength) => amount.At(strength, scale: 1).Number;
}
