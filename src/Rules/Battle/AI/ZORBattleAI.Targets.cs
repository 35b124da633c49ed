/*
 * Narrows a list of units down to the one that the AI attacks. LotteryTarget passes the candidates
 * through the action's three target types and then through the tie breakers, and TargetType does
 * the work of each pass, asking Keeps for the yes-or-no types. Lottery calls LotteryTarget for a
 * normal attack, but TargetType directly when a confused unit leads. The candidates must not be
 * empty, because the choice ends by taking the first unit left.
 */
namespace VEM.Rules.Battle;

// How the AI chooses its target.
sealed partial class ZORBattleAI
{
    static readonly AITargetType[] tieBreakers = [AITargetType.NearNote, AITargetType.HPRate, AITargetType.Weak];

    /// <summary>Applies up to three filters, one after the other. If several targets are left, or none, the tie breakers decide.</summary>
    ZORBattleNote LotteryTarget(List<ZORBattleNote> candidates, ZORBattleNote attacker, BattleStartAiActionEntity action)
    {
        var left = candidates;
        foreach (int filter in (ReadOnlySpan<int>)[action.target_type_1, action.target_type_2, action.target_type_3])
        {
            left = TargetType(left, attacker, (AITargetType)filter);
            if (left.Count > 0)
                fight.Listener?.Ran((AITargetType)filter);
            // Also stops at zero, so that TargetType isn't called with an empty list.
            if (left.Count < 2)
                break;
        }
        // Falls back to all candidates, not to the result of the previous filter: if four become
        // two and then none, the tie breakers see four.
        if (left.Count == 0)
            left = candidates;
        // Each tie breaker starts from the same list, and the first that leaves exactly one unit
        // decides. If NearNote keeps two of three and HPRate one, that one wins even if it isn't
        // among the nearest two. If none decides, the first unit in the list is taken.
        return (tieBreakers.Select(filter => TargetType(left, attacker, filter)).FirstOrDefault(kept => kept.Count == 1) ?? left)[0];
    }

    /// <summary>A taunt has priority over every filter.</summary>
    List<ZORBattleNote> TargetType(List<ZORBattleNote> candidates, ZORBattleNote attacker, AITargetType type)
    {
        // The enemy team's own taunter is asked for first and isn't looked up in the candidates.
        if ((attacker.EnemyTeam.GetSupprProvocationNote() ?? candidates.Find(note => note.IsProvocation)) is { } taunter)
            return [taunter];
        // HPRate compares whole percents, so 505 and 509 of 1000 HP tie at 50. ATK is negated so
        // that the highest attack counts as the lowest figure.
        return type switch
        {
            AITargetType.Random => [fight.Random.Pick(candidates)],
            AITargetType.NearNote => Lowest(note => note.NoteCount),
            AITargetType.HPRate => Lowest(note => (int)((float)note.CurrentHP / note.MaxHP * 100f)),
            AITargetType.HPFixed => Lowest(note => note.CurrentHP),
            AITargetType.ATK => Lowest(note => -note.GetAttack()),
            AITargetType.SPD => Lowest(note => note.GetMinWt()),
            _ => candidates.FindAll(note => Keeps(type, note, attacker)),
        };

        // Keeps all units that tie for the lowest figure, in their given order. An empty list has
        // no lowest group and would throw.
        List<ZORBattleNote> Lowest(Func<ZORBattleNote, long> figure) => [.. candidates.GroupBy(figure).MinBy(tied => tied.Key)!];
    }

    /// <summary>
    /// A type without a case here keeps nobody, which ends the filtering and makes LotteryTarget
    /// start again from all candidates.
    /// </summary>
    static bool Keeps(AITargetType type, ZORBattleNote note, ZORBattleNote attacker) =>
        type switch
        {
            AITargetType.Blank or AITargetType.None => true,
            AITargetType.Weak => ZORBattleUtility.GetAbilityCompatibility(attacker, note) == AbilityCompatibility.Week,
            AITargetType.Down => note.IsStun,
            AITargetType.Unison => note.IsUnison,
            AITargetType.Rumble => note.IsRumble,
            AITargetType.NotRumble => !note.IsRumble,
            AITargetType.Charge => note.IsCharge,
            AITargetType.Debuff => note.Effects.IsDebuffSkill,
            AITargetType.Buff => note.Effects.IsBuffSkill,
            AITargetType.Poison => note.Effects.Has(SkillType.Poison),
            AITargetType.Paralysis => note.IsParalysis,
            AITargetType.Panic => note.IsPanic,
            AITargetType.Atrophy => note.Effects.Has(SkillType.Atrophy),
            AITargetType.Sealed => note.IsSealed,
            AITargetType.Burn => note.Effects.Has(SkillType.Burn),
            AITargetType.Frostbite => note.Effects.Has(SkillType.Frostbite),
            _ => false,
        };
}
