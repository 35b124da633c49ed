/*
 * Turns the target type of an effect into a list of notes. SkillTarget asks AmongAllies first, and
 * null from there means that the type isn't an ally type, so AmongOpponents decides. Both build
 * lazy queries from the small helpers at the end, and SkillTarget runs them when it makes its
 * list. GetSkillTargetIndexList uses the same path to preview the lanes of a whole skill. Random
 * types draw from the fight's shared Random, so each call can move its sequence on.
 */
using static VEM.Rules.Battle.Target;
using Notes = System.Collections.Generic.IEnumerable<VEM.Rules.Battle.ZORBattleNote>;

namespace VEM.Rules.Battle;

// Chooses the targets of an effect.
sealed partial class ZORBattleSkillManager
{
    /// <summary>
    /// The targets in the order of their lanes. Only random types draw a number, and only if there is more than one candidate.
    /// </summary>
    /// <param name="opponents">The notes of the other team that can be targets; null for all of them.</param>
    public List<ZORBattleNote> SkillTarget(
        ZORBattleSkillData effect,
        ZORBattleNote attacker,
        ZORBattleNote defender,
        List<ZORBattleNote>? opponents = null
    )
    {
        // Only null leads on to the opponents. An ally type that matches nobody gives an empty
        // sequence and stays empty.
        var found = AmongAllies(effect, attacker) ?? AmongOpponents(effect, attacker, defender, opponents ?? attacker.EnemyTeam.Units);
        // Building the list here runs the queries at once, so effects that later change HP, cells
        // or marks can't change who was chosen.
        return [.. found.Where(note => note.HasUnit)];
    }

    /// <summary>
    /// The lanes to mark before the player uses a skill. Random targets are drawn separately for the skill, so they can differ.
    /// </summary>
    public List<int> GetSkillTargetIndexList(BattleStartSkillDatumEntity skill, ZORBattleNote attacker, ZORBattleNote defender)
    {
        List<int> lanes = [];
        List<ZORBattleNote>? first = null;
        // Effects on the player's own side mark no lanes and can't become the first targets that
        // Target1 refers to.
        foreach (var effect in ZORBattleSkillData.Of(skill).Where(effect => !effect.SkillTarget.NamesOwnSide))
        {
            // Target1 reuses the targets of the first effect that had any list, without a new
            // draw. If no such effect came before, it is null and marks nothing.
            var targets = effect.SkillTarget == Target1 ? first : SkillTarget(effect, attacker, defender);
            first ??= targets;
            // Reused targets are still checked against the present effect. Lanes stay in the order
            // of their discovery: lanes 3 and 4 from one effect, then 1 and 3 from the next, give
            // 3, 4, 1.
            foreach (var target in targets ?? [])
                if (CheckSkillApply(effect, attacker, target, defender) && !lanes.Contains(target.LaneId))
                    lanes.Add(target.LaneId);
        }
        return lanes;
    }

    /// <summary>
    /// Returns null if the type isn't an ally type, which SkillTarget relies on. An empty result
    /// means an ally type without a match.
    /// </summary>
    Notes? AmongAllies(ZORBattleSkillData effect, ZORBattleNote attacker)
    {
        var kind = effect.SkillTarget;
        var own = attacker.Team.Units;
        int lane = attacker.LaneId;
        int x = effect.SkillTargetValue;
        int y = effect.SkillTargetValue2;
        // AllyNoteAdjacent uses this to leave out the attacker, while DefencePlayerNote covers the
        // same lanes and includes it.
        var others = own.Where(note => note != attacker);
        // The ranges need consecutive enum values: AllyTargetLeft2 from lane 3 covers lanes 1 to
        // 2. Speed is compared by wait, so the fastest has the smallest. AllyTargetNoteFront3
        // takes the first cell if one note stands there, otherwise the second, and nobody if there
        // is no second cell. AllyTargetNoteFrontN falls back to the last cell if there are fewer
        // than x: x = 3 with two cells gives the second. AllyNoteAfterN sorts again, because its
        // notes come cell by cell.
        return kind switch
        {
            Self or Attacker => [attacker],
            AllyAll => own,
            AllyOtherSelf => others,
            AllyRandomSelect => Drawn(others, x),

            AllyHpOver => Highest(own, note => note.CurrentHP),
            AllyHpUnder => Highest(own, note => -note.CurrentHP),
            AllyAtkOver => Highest(own, note => note.GetAttack()),
            AllyAtkUnder => Highest(own, note => -note.GetAttack()),
            AllySpdOver => Highest(own, note => -note.BaseMinWt()),
            AllySpdUnder => Highest(own, note => note.BaseMaxWt()),

            AllyTargetLaneCenter => Lanes(own, 2, 2),
            >= AllyTargetLeft1 and <= AllyTargetLeft4 => Lanes(own, lane - 1 - (kind - AllyTargetLeft1), lane - 1),
            >= AllyTargetRight1 and <= AllyTargetRight4 => Lanes(own, lane + 1, lane + 1 + (kind - AllyTargetRight1)),
            AllyNoteAdjacent => Lanes(others, lane - x, lane + x),
            DefencePlayerNote => Lanes(own, lane - x, lane + x),
            AllyTargetLane => own.Where(note => IntegerMath.HasBit(x, note.LaneId)),
            AllyTargetRightOrLeft => x == 1 ? own.TakeLast(1) : Lanes(own, 0, 0),

            AllyTargetNoteFront => On(own, own.NthCell(1)),
            AllyTargetNoteFront2 => On(own, own.NthCell(2)),
            AllyTargetNoteFront3 => own.NthCell(2) == null ? [] : On(own, own.NthCell(On(own, own.NthCell(1)).Count() == 1 ? 1 : 2)),
            AllyTargetNoteFrontN => On(own, own.Cells().Take(x >= 1 ? x : own.Count).LastOrDefault()),
            AllyTargetNoteLast => On(own, own.Cells().LastOrDefault()),
            AllyNoteAfterN => own.Cells().Skip(x).SelectMany(cell => On(own, cell)).OrderBy(note => note.LaneId),
            AllyUnison or AllyRumble => On(own, 0),

            _ => IsAllyLike(kind, x, y) is { } test ? own.Where(test) : null,
        };
    }

    /// <summary>
    /// Returns a test for one note, or null for a type that has none, which AmongAllies passes on
    /// as "not an ally type". AllyTargetRaceAndType demands every listed value, so a mask that
    /// lists none lets all notes through.
    /// </summary>
    static Func<ZORBattleNote, bool>? IsAllyLike(Target kind, int x, int y) =>
        kind switch
        {
            Unison => note => note.IsUnison,
            AllyTargetStan => note => note.IsStun,
            AllyCharge => note => note.IsCharge,
            AllyTargetGrantSkill => note => note.Effects.Has((SkillType)x),
            AllyTargetType => note => note.CheckAttribute(x),
            AllyTargetRace => note => note.CheckRace(x),
            AllyTargetAttackType => note => note.CheckAttackType(x),
            AllyTargetAffiliat => note => note.CheckAffiliation(x),
            AllyTargetTypeOrRace => note => note.IsAny(Trait.Attribute, x) || note.IsAny(Trait.Race, y),
            AllyTargetTypeOrAffiliat => note => note.IsAny(Trait.Attribute, x) || note.IsAny(Trait.Affiliation, y),
            AllyTargetTypeAndAttackType => note => note.IsAny(Trait.Attribute, x) && note.IsAny(Trait.Role, y),
            AllyTargetTypeAndAffiliat => note => note.IsAny(Trait.Attribute, x) && note.IsAny(Trait.Affiliation, y),
            AllyTargetRaceAndType => note =>
                TraitMask.Values(Trait.Race, x).All(note.CheckRace)
                && TraitMask.Values(Trait.Role, y).All(role => note.Is(Trait.Role, role)),
            _ => null,
        };

    /// <summary>
    /// An unknown type gives nobody, as does EnemyLaneOpposite if the attacker has no unit.
    /// EnemyStunCount takes at least one note, even if x is 0.
    /// </summary>
    Notes AmongOpponents(ZORBattleSkillData effect, ZORBattleNote attacker, ZORBattleNote defender, List<ZORBattleNote> other)
    {
        var (kind, x) = (effect.SkillTarget, effect.SkillTargetValue);
        // The numbered types count up from their first member: EnemyRandom3 draws 2 + 1 = 3 notes,
        // and EnemyNoteAdjacent4 reaches 4 lanes to each side.
        return kind switch
        {
            EnemySingle or Defender => [defender],
            EnemyAll => other,
            >= EnemyRandom2 and <= EnemyRandom4 => Drawn(Exposed(), 2 + (kind - EnemyRandom2)),
            EnemyStunCount => other.Where(note => note.IsStun).Take(Math.Max(x, 1)),

            EnemyHpOver => Highest(other, note => note.CurrentHP),
            EnemyHpUnder => Highest(other, note => -note.CurrentHP),
            EnemyAtkOver => Highest(other, note => note.GetAttack()),
            EnemyAtkUnder => Highest(other, note => -note.GetAttack()),
            EnemySpdOver => Highest(other, note => -note.GetMinWt()),
            EnemySpdUnder => Highest(other, note => note.GetMaxWt()),

            EnemyNoteAdjacent => Around(1),
            >= EnemyNoteAdjacent2 and <= EnemyNoteAdjacent4 => Around(2 + (kind - EnemyNoteAdjacent2)),
            AttackEnemyNote => Around(x),
            EnemyLaneOpposite when attacker.HasUnit => Lanes(other, attacker.LaneId, attacker.LaneId),

            EnemyNoteNear => Within(3),
            EnemyNoteNear6 => Within(6),
            EnemyTargetNoteFrontN => Highest(other, note => -note.NoteCount),
            _ => [],
        };

        Notes Around(int lanes) => Lanes(other, defender.LaneId - lanes, defender.LaneId + lanes);
        // Counts in both directions and includes the defender: from cell 5, a distance of 3 covers
        // cells 2 to 8.
        Notes Within(int cells) => other.Where(note => Math.Abs(note.NoteCount - defender.NoteCount) <= cells);
        // Provocation is tested before stealth, so a provoking note can be drawn even if it is
        // hidden. Only the random types use this pool.
        Notes Exposed() =>
            other.Exists(note => note.IsProvocation) ? other.Where(note => note.IsProvocation) : other.Where(note => !note.IsStealth);
    }

    /// <summary>The lowest lane wins ties.</summary>
    static Notes Highest(Notes notes, Func<ZORBattleNote, long> figure) => notes.OrderByDescending(figure).Take(1);

    /// <summary>
    /// Both ends are included. Bounds beyond the field are harmless, as they match no note.
    /// </summary>
    static Notes Lanes(Notes notes, int from, int to) => notes.Where(note => from <= note.LaneId && note.LaneId <= to);

    /// <summary>
    /// Several notes can share a cell. A null cell matches none of them.
    /// </summary>
    static Notes On(Notes notes, int? cell) => notes.Where(note => note.NoteCount == cell);

    Notes Drawn(Notes notes, int count)
    {
        var pool = notes.ToList();
        // Returning early uses up no random number, which keeps the sequence for later draws
        // unchanged.
        if (pool.Count <= count)
            return pool;
        // Each pick leaves the pool, so no note is drawn twice.
        for (int drawn = 0; drawn < count; drawn++)
            pool.Remove(fight.Random.Pick(pool));
        // The pool now holds the notes that weren't drawn. Taking them away from the candidates
        // gives the drawn ones in their original order. This reads the candidates a second time,
        // so their state must not change before the list is built.
        return notes.Except(pool);
    }
}
