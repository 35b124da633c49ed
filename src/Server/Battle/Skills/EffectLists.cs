using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text;
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>The effects of one skill. They refer to each other by index, which is calculated here.</summary>
public static class EffectLists
{
    /// <summary>
    /// The texts of players' skills, for reuse. A list of sisters shows a hundred, and composing them would take a third of the answer's
    /// time. Enemies have too many strengths for that.
    /// </summary>
    static readonly ConditionalWeakTable<Effect[], ConcurrentDictionary<Strength, string>> texts = [];

    /// <summary>The skill's text, with a line for each effect.</summary>
    public static string Text(this Effect[] effects, Strength strength) =>
        strength.NormAttack > 0
            ? effects.Text(strength, "\n")
            : texts
                .GetValue(effects, _ => new ConcurrentDictionary<Strength, string>(concurrencyLevel: 1, capacity: 1))
                .GetOrAdd(strength, _ => effects.Text(strength, "\n"));

    /// <param name="between">
    /// Empty if all effects share the same introduction, which would otherwise seem to apply only to the first line.
    /// </param>
    public static string Text(this Effect[] effects, Strength strength, string between)
    {
        var text = new StringBuilder();
        foreach (var (index, effect) in effects.Index())
            text.Append(effect.Text(strength, effects[BaseOf(effects, index)], effects[0]))
                .Append(effect.Type.HasFollowUp ? "→" : $"。{between}");
        // On an enemy's page, 敵全体 would sound like the enemy's own side.
        return (strength.NormAttack > 0 ? text.Replace("敵", "相手") : text).ToString().TrimEnd();
    }

    /// <summary>The skill in the format for battles. The caller adds the data that depends on its use.</summary>
    /// <param name="release">The release kind of lasting effects.</param>
    public static BattleStartSkillDatumEntity AsRecord(
        this Effect[] effects,
        int id,
        SkillDataType use,
        Strength strength,
        ReleaseKind release
    ) =>
        new()
        {
            m_skill_id = id,
            skill_data_type = (int)use,
            lv = strength.Level,
            max_lv = strength.MaxLevel,
            is_unlock = 1,
            detail = effects.Text(strength),
            skill_effect = [.. effects.Select((_, index) => RecordAt(effects, index, strength, release))],
        };

    static BattleStartSkillEffectEntity RecordAt(Effect[] effects, int index, Strength strength, ReleaseKind release)
    {
        Effect effect = effects[index];
        int number = index + 1;
        BattleStartSkillEffectEntity record = effect.AsRecord(strength, release, effects[BaseOf(effects, index)]);
        record.effect_id = number;
        if (effect.Overwrite is not null)
            record.effect_value_4 = BaseOf(effects, index) + 1;
        if (effect.Type == SkillType.SetBombNote)
            (record.effect_value_2, record.effect_value_3) = (number + 1, number + 2 <= effects.Length ? number + 2 : 0);
        return record;
    }

    /// <summary>The index of the effect that a line overwrites; otherwise its own.</summary>
    static int BaseOf(Effect[] effects, int index)
    {
        int found = Array.FindLastIndex(effects, index, effect => effect.Overwrite is null);
        return found >= 0 && effects[found].Type == effects[index].Type
            ? found
            : throw new InvalidDataException($"An overwrite of {effects[index].Type} must follow an effect of that kind.");
    }
}
