namespace VEM.Rules.Battle;

/// <summary>Chooses the commands of enemies, of the player's side in auto battle, and of groups with a confused member.</summary>
sealed partial class ZORBattleAI(Fight fight)
{
    /// <summary>The action of a unit without an AI table: it only attacks.</summary>
    static readonly BattleStartAiActionEntity plainAttack = new();

    /// <summary>Chooses a command. A confused member becomes the leader.</summary>
    public Command Lottery(IReadOnlyList<ZORBattleNote> arrived, ZORBattleNote usualLeader, bool canCharge, bool canUnison)
    {
        var confused = arrived.Where(note => note.IsPanic).ToList();
        var leader = confused.Count > 0 ? fight.Random.Pick(confused) : usualLeader;
        var candidates = leader.EnemyTeam.VisibleUnits();
        foreach (var note in arrived)
            note.SelectSkillID = null;
        if (confused.Count > 0)
            return new Command(CommandKind.Attack, leader, TargetType(candidates, leader, AITargetType.Random)[0]);

        var action = LotteryActionPattern(leader, candidates);
        int roll = fight.Random.Range(0, 100);
        var wish =
            roll < action.charge_rate ? CommandKind.Charge
            : roll - action.charge_rate < action.unison_rate ? CommandKind.Unison
            : CommandKind.Attack;
        if (!fight.Tutorial.IsDemo && (wish == CommandKind.Charge ? canCharge : wish == CommandKind.Unison && canUnison))
            return new Command(wish, leader);
        LotterySkill(leader, action);
        return new Command(CommandKind.Attack, leader, LotteryTarget(candidates, leader, action));
    }

    /// <summary>Chooses the EX skill of a member that strikes after the leader.</summary>
    public void LotterySkillAction(ZORBattleNote note) => LotterySkill(note, LotteryActionPattern(note, note.EnemyTeam.Units));

    /// <summary>
    /// Uses the first pattern whose condition for the next pattern isn't met yet, and of its actions the last one whose condition holds.
    /// </summary>
    BattleStartAiActionEntity LotteryActionPattern(ZORBattleNote unit, List<ZORBattleNote> targets)
    {
        var patterns = unit.UnitData.AI.Select(pattern => pattern.action_list).Where(actions => actions.Length > 0).ToList();
        if (patterns.Count == 0)
            return plainAttack;
        var actions = patterns.Find(actions => !(Holds(actions[0].pattern_switch_type, actions[0].pattern_switch_value) ?? false))
            ?? patterns[^1];
        return Array.FindLast(actions, action => Holds(action.priority_switch_type, action.priority_switch_value) ?? true)
            ?? patterns[0][0];

        bool? Holds(int type, int value)
        {
            bool? holds = SwitchType(unit, targets, (AISwitchType)type, value);
            if (holds == true)
                fight.Listener?.Ran((AISwitchType)type);
            return holds;
        }
    }

    /// <summary>Chooses an EX skill at random. A sealed unit doesn't draw a random number.</summary>
    void LotterySkill(ZORBattleNote note, BattleStartAiActionEntity action)
    {
        int roll = note.IsSealed ? int.MaxValue : fight.Random.Range(0, 100);
        int? slot =
            roll < action.skill_rate_2 ? 1
            : roll - action.skill_rate_2 < action.skill_rate_1 ? 0
            : null;
        note.SelectSkillID = slot != null && note.IsSkillReady(slot.Value) ? slot : null;
        if (fight.Tutorial.IsDemo)
            note.SelectSkillID = note.IsPlayer ? null : 1;
    }

    /// <summary>
    /// Returns whether a condition is met, or null if there is none. Without a condition, the pattern stays and the action is allowed.
    /// </summary>
    bool? SwitchType(ZORBattleNote unit, List<ZORBattleNote> targets, AISwitchType type, int value)
    {
        var team = unit.Team;
        var other = unit.EnemyTeam;
        var effects = unit.Effects;
        return type switch
        {
            AISwitchType.Down => unit.StunCount >= value,
            AISwitchType.CT => fight.TurnCount > value,
            AISwitchType.Turn => unit.TurnCount > value,
            AISwitchType.UnitHP => IsHurt(unit),
            AISwitchType.TeamHP => team.HP <= team.HpAt(value * 100),
            AISwitchType.SkillGauge => team.GetNowSkillGauge() >= value,
            AISwitchType.Skill when unit.UnitData.ExSkillData.Count > 0 => unit.UnitData.ExSkillData.Count > 1
                && team.GetNowSkillGauge() >= Math.Max(unit.GetSkillCost(0), unit.GetSkillCost(1)),
            AISwitchType.Buff or AISwitchType.Debuff or AISwitchType.BadStatus when value > 0 => effects.Has((SkillType)value),
            AISwitchType.Buff => effects.IsBuffSkill,
            AISwitchType.Debuff => effects.IsDebuffSkill,
            AISwitchType.BadStatus => effects.IsBadStatusSkill,
            AISwitchType.TeamUnitHPUnder => team.Units.Exists(IsHurt),
            AISwitchType.TeamUnitDownOver => team.Units.Exists(note => note.IsStun),
            AISwitchType.TeamUnitBadStatusOver => team.Units.Exists(note => note.Effects.IsDebuffSkill || note.Effects.IsBadStatusSkill),
            AISwitchType.NoteCondition => team.Units.Exists(note => !note.IsStun && note.NoteCount >= 1 && IsNear(note))
                && !targets.Exists(IsNear),
            AISwitchType.StunGaugeUnder5 => team.StunGauge <= 5,
            AISwitchType.Barrier => team.IsBarrierSkill,
            AISwitchType.EnemyTeamHPUnder => fight.Mode != BattleMode.DefeatAttack && other.HP <= other.HpAt(value * 100),
            AISwitchType.EnemyNoteUnder => targets.Exists(IsNear),
            AISwitchType.EnemyBuff => targets.Exists(note => note.Effects.IsBuffSkill),
            _ => null,
        };

        bool IsHurt(ZORBattleNote note) => note.CurrentHP <= PerTenThousand.Truncated(value * 100, note.MaxHP);
        bool IsNear(ZORBattleNote note) => note.NoteCount <= value;
    }
}
