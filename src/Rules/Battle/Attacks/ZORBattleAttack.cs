namespace VEM.Rules.Battle;

/// <summary>
/// Carries out the attack of a group that has arrived. Each member attacks in turn and can add an EX skill, and a group of several ends
/// with a unison attack. A blow is calculated before it is shown, and takes effect at the signal of its animation.
/// </summary>
sealed partial class ZORBattleAttack(Fight fight)
{
    /// <summary>The first one is the leader.</summary>
    List<ZORBattleNote> members = [];
    int membersDone;

    /// <summary>The target of the command. A taunt can redirect the blows to another note.</summary>
    ZORBattleNote chosenTarget = null!;
    Action onEnd = null!;

    /// <summary>The note that is being attacked. It is kept after the action, because some rules need it between two actions.</summary>
    ZORBattleNote? targetNote;

    ZORBattleNote Leader => members[0];
    ZORBattleNote Target => targetNote!;

    public void SetAttackNormal(IEnumerable<ZORBattleNote> attackers, ZORBattleNote leader, ZORBattleNote target, Action endCallBack)
    {
        members = [.. attackers.OrderBy(note => note != leader).ThenBy(note => note.LaneId)];
        membersDone = 0;
        chosenTarget = target;
        targetNote = target;
        onEnd = endCallBack;
        SetDamageNormal(Leader);
    }

    /// <summary>If an enemy has just been stunned, a sister can react with an attack on the current target.</summary>
    public void CheckStunSister(ZORBattleNote struck)
    {
        if (struck.IsStunNow && !struck.IsPlayer)
            fight.Sisters.AnswerEnemyStun(targetNote);
    }

    /// <summary>The player has charged. A sister's reaction uses the lane that was attacked last as its user.</summary>
    public void CheckChargeSister() => fight.Sisters.TriggerInRush([SisterSkillTrigger.AnyAllyCharged], targetNote, enemy: null);

    /// <summary>The signals of a normal attack or an EX skill. After them the action continues or ends.</summary>
    EffectSignals SignalsOf(Action onDamage, Func<bool> goOn)
    {
        bool isLast = false;
        return new EffectSignals(fight, onDamage, onNext: () => isLast = StopsEarly() || !goOn(), OnEnd);

        // The animation of an earlier member can still be running when the action is over.
        void OnEnd()
        {
            if (isLast)
                EndAction();
        }
    }

    /// <summary>
    /// Returns whether the attack ends because a team is beaten. Only enemies stop then. The player's units continue, for the overkill
    /// damage.
    /// </summary>
    bool StopsEarly() => !Leader.IsPlayer && (fight.Player.IsTeamDead || fight.Enemy.IsTeamDead);

    /// <summary>Starts the next attack. Returns false if there is none.</summary>
    bool NextAttack()
    {
        if (++membersDone < members.Count)
        {
            fight.AI.LotterySkillAction(members[membersDone]);
            RedirectToTaunt();
            SetDamageNormal(members[membersDone]);
        }
        else if (members.Count > 1)
            SetDamageUnison();
        return members.Count > 1;
    }

    void RedirectToTaunt()
    {
        if (!Target.IsSupprProvocation)
            targetNote = Target.Team.GetSupprProvocationNote() ?? Target;
    }

    void ClearStunFlags() => Target.Team.Units.ForEach(note => note.IsStunNow = false);

    void AnswerStun(ZORBattleNote struck)
    {
        if (!struck.IsStunNow)
            return;
        CheckStunSister(struck);
        struck.Team.CheckEnemyStunMemberAbility();
    }

    /// <summary>After a decisive blow, an ally may speak instead of the leader.</summary>
    void EndAction()
    {
        bool isBeaten = chosenTarget.IsDefeat || chosenTarget.Team.IsTeamDead;
        var allies = fight.Player.Units.FindAll(note => note != Leader);
        if ((isBeaten || chosenTarget.IsStun) && fight.Random.Range(0, 101) >= 50 && Leader.IsPlayer && allies.Count > 0)
            fight.Random.Pick(allies).Say(BattleVoice.Cheer);
        else
            Leader.Say(isBeaten ? BattleVoice.TargetBeaten : BattleVoice.AttackEnd);
        onEnd();
    }
}
