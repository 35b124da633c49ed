using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A character's awakening gauge, and her changes while she is awakened.</summary>
/// <param name="Gauge">Up to 5 points are shown as lamps, more as a number.</param>
/// <param name="Burst">The effects when she awakens. Those on herself last until the awakening ends.</param>
/// <param name="First">Replaces her first EX skill, at the same level; <paramref name="Second"/>: the second one.</param>
/// <param name="Farewell">The effects on her at the end, if the ending is ExecuteExSkill.</param>
public sealed record Awakening(
    string Name,
    string Sign,
    int Gauge,
    Term<AddCondition>[] Fills,
    Term<SubCondition>[] Drains,
    Effect[] Burst,
    int Start = 0,
    bool Transforms = false,
    Skill? First = null,
    Skill? Second = null,
    Term<TransCumulativeType>? Growth = null,
    Term<ResumeType>? Ending = null,
    Effect[]? Farewell = null
)
{
    const int EndsWithTheAwakening = 1;

    Term<ResumeType> End => Ending ?? Term<ResumeType>.Parse(nameof(ResumeType.Refill));

    public SpecificGaugeDataEntity AsEntity() =>
        new()
        {
            specific_name = Name,
            specific_detail = Text,
            icon_id = Signs.OfAwakening(Sign),
        };

    /// <param name="owner">The character's id.</param>
    internal BattleStartSpecificGaugeData AsRecord(int owner)
    {
        TermValues growth = Growth?.Read() ?? TermValues.Nothing;
        BattleStartSpecificEffect[] effects = [.. EffectsOf(owner)];
        return new BattleStartSpecificGaugeData
        {
            specific_name = Name,
            specific_detail = Text,
            icon_id = Signs.OfAwakening(Sign),
            init_gauge_count = Start,
            gauge_count = Gauge,
            increase = [.. Fills.Select(Rule)],
            decrease = [.. Drains.Select(Rule)],
            effect_list = effects,
            resume_type = End.Number,
            resume_value = Farewell is null ? End.Read()[1] : SkillPlace.Farewell.Of(owner),
            trans_cumulative_effect_type = Growth?.Number ?? 0,
            trans_cumulative_effect_value_1 = Growth is null ? 0 : effects.Length,
            trans_cumulative_effect_value_2 = growth[2],
            trans_cumulative_effect_value_3 = growth[3],
        };
    }

    /// <summary>The skills for the burst and the farewell, which the battle finds among her awakened skills.</summary>
    internal IEnumerable<BattleStartSkillDatumEntity> HiddenSkills(int owner) =>
        new (SkillPlace Place, Effect[]? Effects)[] { (SkillPlace.Burst, Burst), (SkillPlace.Farewell, Farewell) }
            .Where(skill => skill.Effects is not null)
            .Select(skill =>
                skill.Effects!.AsRecord(skill.Place.Of(owner), SkillDataType.SpecificEx, Strength.Fixed, ReleaseKind.Ordinary)
            );

    /// <summary>The burst comes last, because the battle needs its index for the growth.</summary>
    IEnumerable<BattleStartSpecificEffect> EffectsOf(int owner)
    {
        if (Transforms)
            yield return Brings(AwakeningEffect.Transform, 0, 0);
        if ((First ?? Second) is not null)
            yield return Brings(
                AwakeningEffect.Skill,
                First is null ? 0 : SkillPlace.FirstAwakened.Of(owner),
                Second is null ? 0 : SkillPlace.SecondAwakened.Of(owner)
            );
        yield return Brings(AwakeningEffect.SpecialEffect, SkillPlace.Burst.Of(owner), EndsWithTheAwakening);

        static BattleStartSpecificEffect Brings(AwakeningEffect type, int first, int second) =>
            new()
            {
                effect_type = (int)type,
                effect_value_1 = first,
                effect_value_2 = second,
            };
    }

    static BattleStartSpecificGauge Rule<TWord>(Term<TWord> rule)
        where TWord : struct, Enum =>
        new()
        {
            condition_type = rule.Number,
            condition_value = rule.Read()[1],
            value = rule.Read()[2],
        };

    string Text => field ??= string.Join('\n', Lines().OfType<string>());

    IEnumerable<string?> Lines() =>
        [
            $"ゲージが{Gauge}たまると覚醒し、なくなるともとに戻る。",
            $"たまる：{Fills.Listed(Strength.Fixed)}",
            $"減る：{Drains.Listed(Strength.Fixed)}",
            $"覚醒すると：{Burst.Text(Strength.Fixed, between: "")}{(Growth is null ? "" : $"{Growth.Read().Text}。")}",
            First is null ? null : $"EXスキル1が「{First.Name}」になる。",
            Second is null ? null : $"EXスキル2が「{Second.Name}」になる。",
            End.Read().Text + (Farewell?.Text(Strength.Fixed) ?? "。"),
        ];
}
