/*
 * Counts rushes and tells abilities, sisters and awakening gauges about them. AddRushCount decides
 * whether a blow counts, then raises the count step by step and announces each step, except in a
 * player's series, whose counts AddMulitRushCount announces together. Blows that a defender stops
 * change the defender's own rush instead. CheckEnemyRushCount reports to the team of the last
 * attacked note, which is why that note is kept between actions.
 */
namespace VEM.Rules.Battle;

// A rush is the number of blows that a team has landed in a row. Each blow resets the other team's rush.
sealed partial class ZORBattleAttack
{
    /// <summary>Returns whether the blow has counted. For a rumble, only a barrier prevents it.</summary>
    public bool AddRushCount(ZORBattleNote attacker, ZORBattleNote target, RushKind kind, bool isCollapse)
    {
        var team = attacker.Team;
        // DefenderStopsRush must stay last, because it rolls and can lower a rush. It may run only
        // if nothing else has prevented the count.
        if (target.Team.IsBarrierSkill || (kind != RushKind.Rumble && (target.DeniesRushTo(attacker) || DefenderStopsRush(target, team))))
            return false;

        int steps = kind is RushKind.Unison or RushKind.Rumble ? 1 : attacker.RushStep;
        int luck = 0;
        if (kind == RushKind.Normal)
        {
            var effects = attacker.Effects;
            steps += effects.First(SkillType.AddRushNormalAttack)?.SkillValue1 ?? 0;
            if (
                effects.Has(SkillType.EnchantNormalAttackRushCountUp)
                && fight.Random.Roll() < effects.Sum(SkillType.EnchantNormalAttackRushCountUp)
            )
                luck = 1;
        }
        // Luck adds a step, and for the enemy it also doubles each step. With one basic step, a
        // lucky player goes up by 2 and a lucky enemy by 2 × 2 = 4.
        for (int step = 0; step < steps + luck; step++)
        {
            team.RushCount += team.IsPlayer ? 1 : 1 + luck;
            team.EnemyTeam.RushCount = 0;
            if (kind != RushKind.Series || !team.IsPlayer)
                Announce(team, target.Team, [team.RushCount], raisesOwnAbilities: true);
            // This runs for each single step, so a player's rise from 9 to 11 still checks rules
            // that wait for 10.
            if (team.IsPlayer)
                TriggerOnPlayerRush(kind == RushKind.Rumble ? null : target);
            if (isCollapse)
                target.Team.Units.ForEach(note => note.Effects.AddCollapseCount());
        }
        CheckEnemyRushCount(team);
        return true;
    }

    public void AddMulitRushCount(ZORBattleTeam team, ZORBattleTeam struck, IReadOnlyList<int> counts) =>
        Announce(team, struck, counts, raisesOwnAbilities: false);

    /// <summary>
    /// Returns whether the target is a defender who prevents a new rush. A defender also keeps its own team's rush, or most of it.
    /// </summary>
    bool DefenderStopsRush(ZORBattleNote target, ZORBattleTeam attackers)
    {
        if (target.DefenderBonuses is not { } bonuses)
            return false;
        // The roll comes before the check for a running rush, so it uses up a random number even
        // when the defender can't stop anything.
        bool keepsAll = fight.Random.Roll() < bonuses.rush_retention_rate;
        if (attackers.RushCount > 0)
            return false;
        // EnemyTeam of the attackers is the defender's team. A decrease of 3 turns its rush of 5
        // into 2, and a rush of 2 into 0.
        if (!keepsAll)
            attackers.EnemyTeam.RushCount = Math.Max(attackers.EnemyTeam.RushCount - bonuses.rush_decrease_count, 0);
        CheckEnemyRushCount(keepsAll ? attackers : attackers.EnemyTeam);
        return true;
    }

    void Announce(ZORBattleTeam team, ZORBattleTeam struck, IReadOnlyList<int> counts, bool raisesOwnAbilities)
    {
        fight.Listener?.RushCounted(team, counts);
        if (raisesOwnAbilities)
            team.TriggerAbilities([TriggerType.Rush], team.RushCount);
        // The struck team's rush has just been reset, so its opponents and its own abilities are
        // both told 0.
        TriggerOnEnemyRush(team, 0);
        struck.TriggerAbilities([TriggerType.Rush], 0);
    }

    void TriggerOnPlayerRush(ZORBattleNote? target)
    {
        fight.Statistics.max_rush = Math.Max(fight.Statistics.max_rush, fight.Player.RushCount);
        fight.Sisters.TriggerInRush([SisterSkillTrigger.AllyRushMultipleCount], player: null, target);
        foreach (var note in fight.Player.Units)
            note.SpecificSkillData.CheckAddConditionPerRule(AddCondition.AllyRushMultiple, fight.Player.RushCount);
    }

    void CheckEnemyRushCount(ZORBattleTeam rushing)
    {
        // Before the first attack there is no note, and nobody is told.
        if (targetNote != null)
            TriggerOnEnemyRush(targetNote.Team, rushing.RushCount);
    }

    static void TriggerOnEnemyRush(ZORBattleTeam watching, int count) =>
        watching.TriggerAbilities([TriggerType.EnemyRushCount, TriggerType.EveryEnemyRush], count);
}
