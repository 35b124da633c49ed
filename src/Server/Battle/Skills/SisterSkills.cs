using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>The skills of a sister: <c>content/World/Battle/Sisters</c>.</summary>
/// <param name="Kind">Determines her cut-in.</param>
/// <param name="When">When her gauge is full, she uses her active skill at the first of these triggers.</param>
public sealed record SisterSkills(
    [KeyOf(typeof(SisterTable))] int Id,
    Skill Support,
    Skill Extra,
    Skill Active,
    SisterSkillType Kind,
    Term<SisterGaugeUpTrigger>[] Fills,
    Term<SisterSkillTrigger>[] When
)
{
    public const int FullGauge = 100;

    static readonly IReadOnlyDictionary<int, SisterSkills> all = Tables.ReadRows("World/Battle/Sisters", (SisterSkills row) => row.Id);

    public int ActiveId => SkillPlace.Ex.Of(Id);
    public int SupportId => SkillPlace.Ability.Of(Id);
    public int ExtraId => SkillPlace.Ability.Of(Id, 1);

    /// <summary>The effects of her extra ability, in one line: there is room for two, and the other tells how it helps skips.</summary>
    public string ExtraText => Extra.Text(Strength.Fixed).Replace("\n", "");

    string GaugeText => field ??= $"\n発動：{When.Listed(Strength.Fixed)}\nゲージ（{FullGauge}）：{Fills.Listed(Strength.Fixed)}";

    public static SisterSkills Of(int sister) => all[sister];

    public string SupportText(int level) => Support.Text(At(level));

    public string ActiveText(int level) => Active.Text(At(level)) + GaugeText;

    internal IEnumerable<BattleStartSkillDatumEntity> Records(OwnedSister owned)
    {
        // The battle looks for the trigger in all of her active skills, but always runs the first one.
        foreach (Term<SisterSkillTrigger> trigger in When)
        {
            BattleStartSkillDatumEntity active = Active.AsRecord(ActiveId, SkillDataType.SisterActive, At(owned.ActiveLevel));
            (active.sister_skill_type, active.detail) = ((int)Kind, ActiveText(owned.ActiveLevel));
            active.trigger = trigger.AsTrigger(Strength.Fixed);
            active.increase = [.. Fills.Select(Gain)];
            yield return active;
        }
        yield return Supporting(Support, SupportId, At(owned.SupportLevel));
        if (owned.HasExtra)
            yield return Supporting(Extra, ExtraId, Strength.Fixed);
    }

    static BattleStartSkillDatumEntity Supporting(Skill skill, int id, Strength strength)
    {
        BattleStartSkillDatumEntity record = skill.AsRecord(id, SkillDataType.SisterSupport, strength);
        record.sister_skill_type = (int)SisterSkillType.SupportSkill;
        return record;
    }

    /// <summary>The battle draws the gain from a range without its upper end.</summary>
    static BattleSisterSkillGauge Gain(Term<SisterGaugeUpTrigger> fill) =>
        new()
        {
            condition_type = fill.Number,
            value_1 = fill.Read()[1],
            value_2 = fill.Read()[1] + 1,
        };

    static Strength At(int level) => new(level, SisterGrowth.Values.MaxSkillLevel);
}
