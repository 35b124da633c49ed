/*
 * Evaluates terms at a skill's strength, either as a trigger record for the battle or as text
 * joined for display.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Methods for terms of any vocabulary, used by skills.</summary>
static class Terms
{
    public static BattleStartTriggerEntity AsTrigger<TWord>(this Term<TWord> when, Strength strength, int rate = Chance.Certain)
        where TWord : struct, Enum
    {
        // Values 1 to 3 fill the fields of the same number; the strength affects only these, not
        // the type or the rate.
        TermValues values = when.At(strength);
        return new BattleStartTriggerEntity
        {
            type = when.Number,
            rate = rate,
            value_1 = values[1],
            value_2 = values[2],
            value_3 = values[3],
        };
    }

    /// <summary>The texts of alternative terms.</summary>
    public static string Listed<TWord>(this IEnumerable<Term<TWord>> terms, Strength strength)
        where TWord : struct, Enum => string.Join("、", terms.Select(term => term.At(strength).Text));
}
