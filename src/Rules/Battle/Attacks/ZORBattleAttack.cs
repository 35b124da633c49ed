namespace VEM.Rules.Battle;

/// <summary>
/// Carries out the attack of an arrived group: each member strikes in turn and may follow with an EX skill, and a group of
/// several ends with its unison. A blow is worked out before it is shown and lands on the signal of its effect.
/// </summary>
sealed partial class ZORBattleAttack(Fight fight)
{
    /// <summary>The leader first.</summary>
    List<ZORBattleNote> members = [];
    int membersDone;

    /// <summary>Whom the command has named. A taunt may draw the blows elsewhere.</summary>
    ZORBattleNote chosenTarget = null!;
    Action onEnd = null!;

    /// <summary>The note under attack; it stays after the action, for whatever asks between two of them.</summary>
    ZORBattleNote? targetNote;

    ZORBattleNote Leader => members[0];
    ZORBattleNote Target => targetNote!;

    public void SetAttackNormal(IEnumerable<ZORBattleNote> attackers, ZORBattleNote leader, ZORBattleNote target, Action endCallBack)
    {
        members = [.. attackers.OrderBy(note => note != leader).ThenBy(note => note.LaneId)];
        (membersDone, chosenTarget, targetNote, onEnd) = (0, target, target, endCallBack);
        SetDamageNormal(Leader);
    }

    /// <summary>When an enemy has just gone down, a sister may follow up on the note under attack.</summary>
    public void CheckStunSister(ZORBattleNote struck)
    {
        if (struck.IsStunNow && !struck.IsPlayer)
            fight.Sisters.AnswerEnemyStun(targetNote);
    }

    /// <summary>The player has charged. The lane that was last under attack stands in as the user of a sister's answer.</summary>
    public void CheckChargeSister() => fight.Sisters.RaiseInRush([SisterSkillTrigger.AnyAllyCharged], targetNote, enemy: null);

    /// <summary>The signals of a normal attack or an EX skill, after which the action goes on or ends.</summary>
    EffectSignals SignalsOf(Action onDamage, Func<bool> goOn)
    {
        bool isLast = false;
        return new EffectSignals(fight, onDamage, onNext: () => isLast = StopsEarly() || !goOn(), OnEnd);

        // The effect of an earlier member may still be fading when the action is over.
        void OnEnd()
        {
            if (isLast)
                EndAction();
        }
    }

    /// <summary>Enemies stop when a side is beaten. The player's units strike on, for the over-kill.</summary>
    bool StopsEarly() => !Leader.IsPlayer && (fight.Player.IsTeamDead || fight.Enemy.IsTeamDead);

    /// <summary>False when there is nothing more to come.</summary>
    bool NextAttack()
    {
        if (++membersDone < members.Count)
        {
            fight.AI.LotterySkillAction(members[membersDone]);
            FollowTaunt();
            SetDamageNormal(members[membersDone]);
        }
        else if (members.Count > 1)
            SetDamageUnison();
        return members.Count > 1;
    }

    void FollowTaunt()
    {
        if (!Target.IsSupprProvocation)
            targetNote = Target.Team.GetSupprProvocationNote() ?? Target;
    }

    void ForgetStuns() => Target.Team.Units.ForEach(note => note.IsStunNow = false);

    void AnswerStun(ZORBattleNote struck)
    {
        if (!struck.IsStunNow)
            return;
        CheckStunSister(struck);
        struck.Team.CheckEnemyStunMemberAbility();
    }

    /// <summary>After a telling blow an ally may cheer in place of the leader's own last word.</summary>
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
