/*
 * Carries out one use of an EX skill, from the passive boosts to the banners. SetSkillEffect hands
 * the boosted effects to the inherited loop, which calls RunOnAll and then AfterEffect for each
 * effect that has targets. Fields such as the taunter, the damaged count and the executed effects
 * gather results across the loop, and SetSkillEffect settles them once at the end. They are not
 * reset, so an instance serves a single use.
 */
namespace VEM.Rules.Battle;

/// <summary>Runs an EX skill. Only EX skills are boosted by passives, count towards a rush, and have banners.</summary>
sealed class ExSkillRun(Fight fight, ExSkillUse use)
    : SkillRun(
        fight,
        use.User,
        use.Target,
        RunRules.ChecksApply | RunRules.Overwrites | RunRules.StopsAtFollowUp | RunRules.RemembersTargets
    )
{
    const int WholeStunGauge = 99;

    readonly List<ZORBattleSkillData> executed = [];
    ZORBattleTeam? stunnedTeam;

    /// <summary>The note whose taunt has redirected an effect. It loses one charge for the whole skill.</summary>
    ZORBattleNote? taunter;

    /// <summary>The number of targets of the first effect that has damaged the other team.</summary>
    int? damagedCount;
    /// <summary>
    /// Sums the drain over the targets of the current effect, so that AfterEffect heals the team
    /// once per effect.
    /// </summary>
    long drained;

    public void SetSkillEffect()
    {
        Fight.Skills.DebuffReleaseExGaugeUpValue = 0;
        // Run copies the sequence into an array before the first effect runs. A passive that this
        // skill places therefore comes too late to boost its own later effects.
        Run(ZORBattleSkillData.Of(use.Skill).Select(Boosted));
        if (IsSkillStun)
            stunnedTeam?.CheckEnemyStunMemberAbility();
        // Null means that no damage effect had targets on the other team. Damage to the user's own
        // side doesn't count.
        if (damagedCount is { } count)
            User.EnemyTeam.WeakGauge.CheckAction(User, WeakGaugeDecreaseCheckType.AttackActionCount, damage: 0, count);
        else
            User.EnemyTeam.TriggerAbilities([TriggerType.EnemyWithouttDamageSkill]);
        taunter?.Effects.SpendCharge(SkillType.SupprProvocation);
        Fight.Defences.ShowEffect();
        ShowBanners(User.Team);
        ShowBanners(User.EnemyTeam);
    }

    protected override void RunEffect(ZORBattleSkillData effect, int number)
    {
        // Run has already collected the overwrites, so they don't run on their own. They still
        // take up a number, which keeps the numbering of the other effects intact.
        if (!effect.Type.IsOverwrite)
            base.RunEffect(effect, number);
    }

    protected override void RunOnAll(ZORBattleSkillData effect, int number, List<ZORBattleNote> targets, SkillCast cast)
    {
        var team = targets[0].Team;
        // Taken before the checks for each target, so it counts notes that are aimed at, not notes
        // that are hit. If the first damage effect aims at three and the next at one, it stays 3.
        if (effect.Type.Family == EffectType.Damage && team != User.Team)
            damagedCount ??= targets.Count;
        cast = cast with { SelectIndex = use.Number, Compatibility = ZORBattleUtility.GetAbilityCompatibility(User, Defender) };
        // The price is paid here, ahead of the targets, so that several targets don't pay several
        // times.
        if (effect.Type == SkillType.DmgUpStunGauge)
            PayWithStunGauge(effect);
        // Decided anew for each effect, unlike the taunter, which stays set until the charge is
        // spent after the loop.
        bool isDrawn = team == Defender.Team && Defender.IsSupprProvocation && effect.Type.IsDrawnByTaunt;
        if (isDrawn)
            taunter = Defender;
        cast = cast with { IsCollapse = targets.Exists(note => note.Effects.Has(SkillType.Collapse)) };

        drained = 0;
        if (effect.Type == SkillType.MultiAttack && !team.HasOwnHp)
            ExecuteWholeMulti(effect, targets, isDrawn || targets.Contains(Defender) ? Defender : targets[0], cast);
        else
            RunOnEach(effect, number, targets, cast, isDrawn);
        TriggerAnswers(effect, targets);
    }

    protected override void AfterExecute(ZORBattleSkillData effect, ZORBattleSkillData record, ZORBattleNote target, long drain) =>
        drained += drain;

    protected override void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        var team = targets[0].Team;
        foreach (var note in team.Units)
            note.TriggerStunGaugeWatchers(besides: [TriggerType.AllyBadStatus, TriggerType.AllyNotBadStatus]);
        team.HealDrained(drained);
        // The gain is shared state on Fight.Skills. Clearing it after the payment keeps the next
        // effect from paying it again.
        if (Fight.Skills.DebuffReleaseExGaugeUpValue > 0)
            User.SendAddTeamExGauge(Fight.Skills.DebuffReleaseExGaugeUpValue);
        Fight.Skills.DebuffReleaseExGaugeUpValue = 0;
    }

    void RunOnEach(ZORBattleSkillData effect, int number, List<ZORBattleNote> targets, SkillCast cast, bool isDrawn)
    {
        bool missesStealth = effect.Type is { Family: EffectType.Damage } and not (SkillType.Parasuicide or SkillType.ParasuicideMaxHpRate);
        // Stealth is checked on the note that was aimed at, before a taunt redirects the blow. A
        // hidden note therefore adds no extra blow to the taunter.
        foreach (var aimedAt in targets.Where(note => !(missesStealth && note.IsStealth)))
        {
            // The taunter takes the effect once for each note aimed at: three visible targets mean
            // three runs on the Defender.
            var target = isDrawn ? Defender : aimedAt;
            bool wasStunned = target.IsStunNow;
            // CountsRush stays true until a target passes its checks. If the first of three fails
            // and the second succeeds, the third gets false.
            RunOn(
                effect,
                number,
                target,
                cast with
                {
                    DefenderIndex = target == aimedAt ? cast.DefenderIndex : -1,
                    CountsRush = !HasExecuted,
                }
            );
            // Only a change from not stunned to stunned counts, and the first one in the skill
            // fixes the team. Later effects see IsSkillStun in their condition checks.
            if (!IsSkillStun && !wasStunned && target.IsStunNow)
                (IsSkillStun, stunnedTeam) = (true, target.Team);
        }
        if (!HasExecuted)
            return;
        executed.Add(effect);
        Fight.Skills.CheckSkillAfterSisterSkill(effect.Type, User, targets[0], isExSkill: true);
    }

    /// <summary>Runs all hits on all targets together. It checks no condition, and resets the stun of an earlier effect.</summary>
    void ExecuteWholeMulti(ZORBattleSkillData effect, List<ZORBattleNote> targets, ZORBattleNote main, SkillCast cast)
    {
        // These hits bypass RunOn, so HasExecuted stays false and the effect doesn't enter the
        // executed list.
        Fight.Listener?.Ran(effect.Type);
        if (main.IsSupprProvocation)
            taunter ??= main;
        bool wasStunned = main.IsStunNow;
        new MultiHit(Fight, effect, cast).StrikeAll(targets, main);
        (IsSkillStun, stunnedTeam) = (!IsSkillStun && !wasStunned && main.IsStunNow, User.EnemyTeam);
        Fight.Skills.TriggerOnSkillDamage(User, targets);
    }

    void PayWithStunGauge(ZORBattleSkillData effect)
    {
        int left = User.Team.StunGauge;
        // A second value of 99 spends the whole gauge; other values are capped at what is left.
        // With a first value of 50, a second of 5 and 3 points left, 3 are spent and the strength
        // is 150.
        int points = effect.SkillValue2 == WholeStunGauge ? left : Math.Min(effect.SkillValue2, left);
        effect.SkillEffectValue = effect.SkillValue1 * points;
        if (User.Team.ForceSubStunGauge(points))
            User.SetStun();
    }

    ZORBattleSkillData Boosted(ZORBattleSkillData effect, int index)
    {
        // Passives count skills and effects from 1, while use.Number and index start at 0. Values
        // 2 and 1 boost the first effect of the skill with number 1. Several matching passives are
        // applied one after another.
        foreach (var boost in User.Effects.Of(SkillType.PassiveExUp))
            if (boost.SkillValue1 == use.Number + 1 && boost.SkillValue2 == index + 1)
                effect.PassiveExUp(boost);
        return effect;
    }

    void ShowBanners(ZORBattleTeam team)
    {
        if (Fight.Listener is { } listener && executed.FindAll(effect => BannerSide(effect) == team) is { Count: > 0 } granted)
            listener.EffectsGranted(team, granted.ConvertAll(effect => effect.Type));
    }

    /// <summary>
    /// The passive case must come first, or passive buffs and moves would get a banner. Null
    /// matches neither team, so such effects are left out.
    /// </summary>
    ZORBattleTeam? BannerSide(ZORBattleSkillData effect) =>
        effect.Type.Family switch
        {
            EffectType.Buff or EffectType.Move when effect.Release == ReleaseKind.Passive => null,
            EffectType.Buff => User.Team,
            EffectType.Move or EffectType.Debuff or EffectType.BadStatus => effect.SkillTarget.NamesOwnSide ? User.Team : User.EnemyTeam,
            _ => null,
        };
}
