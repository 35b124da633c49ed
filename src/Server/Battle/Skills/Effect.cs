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

    /// <summary>
    /// Stands between the two forms in which the glossary gives a condition about the target: as a clause about one unit, and as an
    /// attribute of those members of a group who match it.
    /// </summary>
    const char FormMark = '|';

    /// <summary>The target's name in a condition, where the effect itself tells who it is.</summary>
    const string ToldLater = "対象";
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
        TermValues values = what.At(strength);
        Term<Target> aim = aimedLike.Aim;
        TermValues aimValues = aim.At(strength);
        TermValues conditionValues = condition?.At(strength) ?? TermValues.Nothing;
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

    /// <param name="first">The skill's first effect, whose targets another one can take over.</param>
    internal string Text(Strength strength, Effect aimedLike, Effect first)
    {
        Term<Target> aim = aimedLike.Aim;
        string target = aim.At(strength).Text;
        string[] premises = (condition?.At(strength).Text ?? "").Split(FormMark);
        string premise = premises[0];
        string instead = Overwrite is null ? "" : "かわりに";
        string odds = chance is null ? "" : $"{chance.At(strength, HundredthsOfAPercent).Text}の確率で";
        string deed = what.At(strength).Text;
        if (premises is [_, var attribute])
        {
            Term<Target> reached = aim.Word == Target.Target1 ? first.Aim : aim;
            // Each member of a group is checked alone.
            string members = attribute + Nouns.Read("side", IsOwnSide(reached.Word) ? "Allies" : "Enemies").Text;
            if (Overwrite is SkillType.IndividualOverWrite or SkillType.IndividualOverWriteInApply)
                (premise, deed) = (
                    members + (deed.StartsWith($"{TargetMark}を", StringComparison.Ordinal) ? "は" : "には"),
                    NamedTarget().Replace(deed, "")
                );
            else if (!IsOne(reached.Word))
            {
                (premise, target) = (IsNamedBy(condition!.Word, reached.Word) ? "" : $"{target}のうち", members);
                odds = odds == "" ? "" : $"{odds}、";
            }
            else
                premise = premise.Replace(TargetMark, aim.Word is Target.EnemySingle or Target.Target1 ? ToldLater : target);
        }
        if ((Overwrite is SkillType.OverWriteInApply or SkillType.IndividualOverWriteInApply) && chance is null)
            odds = "かならず";
        // The chances of all counted units are added up.
        if (condition?.Word == ApplyType.AllyAffiliatRate && chance is not null)
            (premise, odds) = ("", $"{premise}{chance.At(strength, HundredthsOfAPercent).Text}ずつ上がる確率で、");
        deed = deed.Replace(TargetMark, target);
        return (premise == "" ? "" : $"{premise}、") + instead + odds + deed + (time is null ? "" : $"［{time.At(strength).Text}］");
    }

    static bool IsOwnSide(Target target) => target.NamesOwnSide || target is Target.Attacker or Target.Unison or Target.DefencePlayerNote;

    static bool IsOne(Target target) =>
        target
            is Target.Self
                or Target.Attacker
                or Target.EnemySingle
                or Target.Defender
                or (>= Target.AllyHpOver and <= Target.EnemySpdUnder)
                or Target.AllyTargetLaneCenter
                or Target.AllyTargetLeft1
                or Target.AllyTargetRight1
                or Target.AllyTargetRightOrLeft
                or Target.EnemyLaneOpposite
                or Target.EnemyTargetNoteFrontN
                or Target.TargetStepInstallation
                or Target.HitTarget;

    /// <summary>Whether the condition alone tells which members of the group are meant.</summary>
    static bool IsNamedBy(ApplyType condition, Target group) =>
        group is Target.AllyAll or Target.EnemyAll or Target.AbilityEnemyAll || condition == ApplyType.MainTargetNearNote;

    Term<Target> Aim => target ?? (EffectKinds.IsHostile(Type) ? EffectKinds.Opponent : EffectKinds.Owner);

    [GeneratedRegex(" (to|for|if|chance|as) ")]
    private static partial Regex Keyword();

    [GeneratedRegex(@"^\{to\}[にをの]")]
    private static partial Regex NamedTarget();
}
