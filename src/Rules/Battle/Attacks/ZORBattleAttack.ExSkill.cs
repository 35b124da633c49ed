/*
 * Runs the EX skill that a member may add after its normal blow, from the choice to the hit.
 * UseExSkill settles the slot, SetExSkill starts the cut-in, OnExCutinEnd starts the effect, and
 * Land does the work at the damage signal. One ExSkillUse carries the user, target, slot and lanes
 * through all the callbacks, so they don't depend on later changes of the current target. When the
 * effect is over, NextAttack moves on to the next member or the unison attack.
 */
using static VEM.Rules.Battle.AddCondition;

namespace VEM.Rules.Battle;

// The EX skill that can follow a member's normal attack.
sealed partial class ZORBattleAttack
{
    /// <summary>The conditions that the use of each slot raises for the awakening gauges of the whole team.</summary>
    static readonly AddCondition[][] allyConditions =
    [
        [AllyTypeUseEx1, AllyRaceUseEx1, AllyAffiliatUseEx1, AllySpecifiedRaceUseEx1],
        [AllyTypeUseEx2, AllyRaceUseEx2, AllyAffiliatUseEx2, AllyRightEx2, AllySpecifiedRaceUseEx2],
    ];

    /// <summary>By skill number.</summary>
    static readonly (BattleVoice Call, BattleVoice Strike)[] ExVoices =
    [
        (BattleVoice.Ex1, BattleVoice.Ex1Strike),
        (BattleVoice.Ex2, BattleVoice.Ex2Strike),
        (BattleVoice.Burst1, BattleVoice.Burst1Strike),
        (BattleVoice.Burst2, BattleVoice.Burst2Strike),
    ];

    /// <summary>Uses the chosen EX skill. Returns false if none was chosen.</summary>
    bool UseExSkill(ZORBattleNote user, SkillOffer? offer)
    {
        // A player's choice is read by closing the offer, and no offer means no skill. Other notes
        // use SelectSkillID, which is cleared next so that one choice can't serve two attacks.
        int? chosen = user.IsPlayer ? offer?.Close(fight.IsAuto) : user.SelectSkillID;
        user.SelectSkillID = null;
        if (chosen is not { } slot || slot >= user.UnitData.ExSkillData.Count)
            return false;
        // The normal blow has spent a charge of the taunt, so the target has to be looked up
        // again.
        RedirectToTaunt();
        SetExSkill(user, slot);
        return true;
    }

    void SetExSkill(ZORBattleNote user, int slot)
    {
        ClearStunFlags();

        // Target marks and statistics use the ordinary skill, even while an awakened one replaces it.
        var ordinary = user.UnitData.ExSkillData[slot];
        var lanes = user.IsPlayer ? fight.Skills.GetSkillTargetIndexList(ordinary, user, Target) : [];
        fight.Result.CountExSkill(user, slot, ordinary);

        // Slot is the position on the unit and picks one of the two rows of allyConditions. Number
        // belongs to the skill really used and picks one of the four voice pairs, so the two must
        // not be swapped.
        var use = new ExSkillUse(user, Target, slot, user.GetSkill(slot), lanes);
        user.Say(ExVoices[use.Number].Call);
        fight.Stage.ExCutin(use, fight.Once(() => OnExCutinEnd(use)));
    }

    void OnExCutinEnd(ExSkillUse use)
    {
        use.User.Say(ExVoices[use.Number].Strike);
        fight.Stage.ExSkillEffect(use, SignalsOf(() => Land(use), NextAttack));
    }

    void Land(ExSkillUse use)
    {
        var (user, isFirstSlot) = (use.User, use.Slot == 0);
        // The cost is paid when the skill lands, not when it is chosen.
        user.PayForSkill(use.Slot);
        if (user.IsPlayer)
            fight.Sisters.TriggerInRush(
                [SisterSkillTrigger.AllyUseEx, isFirstSlot ? SisterSkillTrigger.AllyUseEx1 : SisterSkillTrigger.AllyUseEx2],
                user,
                use.Target
            );
        // The rush count is read only now, so it includes what the user's own normal blow has just
        // added.
        new ExSkillRun(fight, use) { RushCount = user.Team.RushCount }.SetSkillEffect();

        user.SpecificSkillData.CheckAddCondition(isFirstSlot ? ExSkill1 : ExSkill2);
        // The user is in this list too, so it gets these conditions on top of its own.
        foreach (var ally in user.Team.Units)
        foreach (var condition in allyConditions[use.Slot])
            ally.SpecificSkillData.CheckAddCondition(condition, user);
        user.SpecificSkillData.CheckSubCondition(isFirstSlot ? SubCondition.ExSkill1 : SubCondition.ExSkill2);
        if (user.IsPlayer)
            fight.Sisters.CheckActiveSkillGauge(SisterGaugeUpTrigger.ExSkill);
        fight.CheckFinish(isFirstSlot ? DamageAttackType.Skill1 : DamageAttackType.Skill2, use.Target.Team);
    }
}
