using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>
/// One effect of a skill: <c>Poison(rate 1%, every 6) to EnemyAll for CT(30) if TargetDown chance 70%</c>. The defaults are useful: the
/// obvious target, without a time limit, always.
/// </summary>
[JsonConverter(typeof(WrittenConverter))]
public sealed partial class Effect : IWritten<Effect>
{
    /// <summary>The placeholder for the target in a glossary's text.</summary>
    internal const string TargetMark = "{to}";
    const int ForGood = 99999;
    const int HundredthsOfAPercent = 100;

    readonly Term<SkillType> what;
    readonly Term<Target>? target;
    readonly Term<SkillTimeType>? time;
    readonly Term<ApplyType>? condition;
    readonly Amount? chance;

    Effect(string what, Dictionary<string, string> clauses)
    {
        this.what = Term<SkillType>.Parse(what);
        target = clauses.TryGetValue("to", out string? text) ? Term<Target>.Parse(text) : null;
        time = clauses.TryGetValue("for", out text) ? Term<SkillTimeType>.Parse(text) : null;
        condition = clauses.TryGetValue("if", out text) ? Term<ApplyType>.Parse(text) : null;
        chance = clauses.TryGetValue("chance", out text) ? Amount.Parse(text, isPercent: true) : null;
        if (clauses.TryGetValue("as", out text))
            Overwrite =
                Enum.TryParse(text, out SkillType type) && type.IsOverwrite ? type : throw new FormatException($"{text} is no overwrite.");
        if (time is not null && !EffectKinds.Lasts(Type))
            throw new FormatException($"{Type} does not last.");
    }

    public SkillType Type => what.Word;

    /// <summary>Set if the line only changes the values of the previous effect while its condition holds.</summary>
    public SkillType? Overwrite { get; }

    public static Effect Parse(string line)
    {
        string[] parts = Keyword().Split(line);
        var clauses = new Dictionary<string, string>();
        foreach (string[] clause in parts[1..].Chunk(2))
        {
            if (!clauses.TryAdd(clause[0], clause[1]))
                throw new FormatException($"It says \"{clause[0]}\" twice.");
        }
        return new Effect(parts[0], clauses);
    }

    /// <param name="aimedLike">The effect that determines the target: this one, or the one that it overwrites.</param>
    internal BattleStartSkillEffectEntity AsRecord(Strength strength, ReleaseKind release, Effect aimedLike)
    {
        Reading values = what.At(strength);
        Term<Target> aim = aimedLike.Aim;
        Reading aimValues = aim.At(strength);
        Reading conditionValues = condition?.At(strength) ?? Reading.Nothing;
        bool lasts = EffectKinds.Lasts(Type);
        // Without a chance, resistances wouldn't affect bad statuses.
        bool rolls = condition is not null || chance is not null || Type.Family == EffectType.BadStatus;
        return new BattleStartSkillEffectEntity
        {
            effect_type = (int)(Overwrite ?? Type),
            effect_value_1 = values[1],
            effect_value_2 = values[2],
            effect_value_3 = values[3],
            effect_value_4 = lasts && values[4] == 0 ? (int)release : values[4],
            effect_value_5 = values[5],
            effect_time_type = time?.Number ?? (int)SkillTimeType.CT,
            effect_time = time?.At(strength)[1] ?? (lasts ? ForGood : 0),
            effect_target_type = aim.Number,
            effect_target_value = aimValues[1],
            effect_target_value_2 = aimValues[2],
            apply_type = condition?.Number ?? (int)(rolls ? ApplyType.Any : ApplyType.None),
            apply_rate = chance?.At(strength, HundredthsOfAPercent).Number ?? Chance.Certain,
            apply_value_1 = conditionValues[1],
            apply_value_2 = conditionValues[2],
            apply_value_3 = conditionValues[3],
        };
    }

    internal string Text(Strength strength, Effect aimedLike)
    {
        string premise = condition?.At(strength).Text ?? "";
        string instead = Overwrite is null ? "" : "かわりに";
        string odds = chance is null ? "" : $"{chance.At(strength, HundredthsOfAPercent).Text}の確率で";
        string deed = what.At(strength).Text;
        // Only the members who match the condition are meant, not the whole team again.
        if (Overwrite is SkillType.IndividualOverWrite or SkillType.IndividualOverWriteInApply)
            (premise, deed) = (Those().Replace(premise, "$1の相手には"), NamedTarget().Replace(deed, ""));
        if (Overwrite is SkillType.OverWriteInApply or SkillType.IndividualOverWriteInApply && chance is null)
            odds = "かならず";
        // The chances of all counted units are added up.
        if (premise.EndsWith("につき", StringComparison.Ordinal) && chance is not null)
            (premise, odds) = ("", $"{premise}{chance.At(strength, HundredthsOfAPercent).Text}ずつ上がる確率で、");
        deed = deed.Replace(TargetMark, aimedLike.Aim.At(strength).Text);
        return (premise == "" ? "" : $"{premise}、") + instead + odds + deed + (time is null ? "" : $"［{time.At(strength).Text}］");
    }

    Term<Target> Aim => target ?? (EffectKinds.IsHostile(Type) ? EffectKinds.Opponent : EffectKinds.Owner);

    [GeneratedRegex(" (to|for|if|chance|as) ")]
    private static partial Regex Keyword();

    [GeneratedRegex("^対象が(.*)なら$")]
    private static partial Regex Those();

    [GeneratedRegex(@"^\{to\}[にを]")]
    private static partial Regex NamedTarget();
}
