using System.Text;
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>The effects of one skill together: they refer to each other by their places, which no row has to count.</summary>
public static class EffectLists
{
    /// <summary>The skill's text, with a line for each effect.</summary>
    /// <param name="between">Nothing where all of them follow one lead, which would seem to hold for the first line alone.</param>
    public static string Text(this Effect[] effects, Strength strength, string between = "\n")
    {
        var text = new StringBuilder();
        foreach (var (index, effect) in effects.Index())
            text.Append(effect.Text(strength, effects[BaseOf(effects, index)])).Append(effect.Type.HasFollowUp ? "→" : $"。{between}");
        return text.ToString().TrimEnd();
    }

    /// <summary>The skill as the battle takes it; whoever owns it adds what its use needs.</summary>
    /// <param name="release">Of those effects that last.</param>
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

    /// <summary>The place of the effect that a line overwrites, or else its own.</summary>
    static int BaseOf(Effect[] effects, int index)
    {
        int found = Array.FindLastIndex(effects, index, effect => effect.Overwrite is null);
        return found >= 0 && effects[found].Type == effects[index].Type
            ? found
            : throw new InvalidDataException($"An overwrite of {effects[index].Type} must follow an effect of that kind.");
    }
}
