using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>How units that aren't controlled by a player choose their actions: <c>content/World/Battle/Tactics.json</c>.</summary>
public sealed record Tactics(string Name, Tactics.Plan[] Plans)
{
    /// <param name="Until">The condition for the next plan.</param>
    public sealed record Plan(Choice[] Choices, Term<AISwitchType>? Until = null);

    /// <summary>Rates are in percent. The rest are normal attacks.</summary>
    public sealed record Choice(
        AITargetType[] Aim,
        Term<AISwitchType>? When = null,
        int Charge = 0,
        int Unison = 0,
        int First = 0,
        int Second = 0
    );

    const int Always = 100;

    static readonly Tactics[] all = Tables.Read<Tactics[]>("World/Battle/Tactics");

    /// <summary>The protocol's <c>ai_type</c>.</summary>
    public int Number => Array.IndexOf(all, this) + 1;

    public static Tactics? Find(string name) => Array.Find(all, tactics => tactics.Name == name);

    /// <summary>How a character acts on auto. As long as her second EX skill is locked, its share belongs to the first.</summary>
    public static Tactics OnAuto(OwnedCharacter owned) =>
        Find($"{(owned.Who.Role == Role.Heal ? "AutoHealer" : "Auto")}{(owned.HasSecondSkill ? "" : "Beginner")}")!;

    /// <summary>The AI tables of all fighters.</summary>
    internal static BattleStartAiEntity[] RecordsFor(IEnumerable<BattleStartUnitListEntity> units) =>
        [.. units.Select(unit => unit.ai_type).Distinct().Select(number => all[number - 1].AsRecord())];

    BattleStartAiEntity AsRecord() =>
        new()
        {
            ai_type = Number,
            action_pattern_list =
            [
                .. Plans.Select(
                    (plan, index) =>
                        new BattleStartAiPatternEntity
                        {
                            action_pattern = index + 1,
                            action_list = [.. plan.Choices.Select((choice, place) => AsRecord(choice, place + 1, plan.Until))],
                        }
                ),
            ],
        };

    static BattleStartAiActionEntity AsRecord(Choice choice, int priority, Term<AISwitchType>? until) =>
        new()
        {
            priority = priority,
            priority_switch_type = choice.When?.Number ?? 0,
            priority_switch_value = choice.When?.Read()[1] ?? 0,
            pattern_switch_type = until?.Number ?? 0,
            pattern_switch_value = until?.Read()[1] ?? 0,
            attack_rate = Always - choice.Charge - choice.Unison,
            charge_rate = choice.Charge,
            unison_rate = choice.Unison,
            target_type_1 = (int)choice.Aim.ElementAtOrDefault(0),
            target_type_2 = (int)choice.Aim.ElementAtOrDefault(1),
            target_type_3 = (int)choice.Aim.ElementAtOrDefault(2),
            skill_rate_0 = Always - choice.First - choice.Second,
            skill_rate_1 = choice.First,
            skill_rate_2 = choice.Second,
        };
}
