/*
 * Names the steps that TutorialRules compares with the script's current phase, so a lesson plays
 * only when its turn has come.
 */
namespace VEM.Rules.Battle;

/// <summary>The lessons of the tutorial battles, in their order.</summary>
public enum TutorialPhase
{
    Battle_0_Auto,

    Battle_1_AttackBtn,
    Battle_1_EnemySelect,
    Battle_1_KnockBack,
    /// <summary>
    /// While this is the current phase, the enemy's command targets lane 1 instead of lane 0.
    /// </summary>
    Battle_1_EnemyAttack,
    Battle_1_ExAttack,
    Battle_1_ExEnemySelect,
    Battle_1_EXSkillSelect,
    Battle_1_EXSkillPush,
    Battle_1_End,

    Battle_2_Qte,
    Battle_2_QteTouch,
    Battle_2_QteResult,
    Battle_2_Charge_1,
    Battle_2_Charge_2,
    Battle_2_Charge_3,
    Battle_2_ExAttack,
    Battle_2_End,

    Battle_3_Rumble,
    Battle_3_Stan1,
    Battle_3_Stan2,
    Battle_3_UnisonAttack,
    Battle_3_UnisonLeader,
    Battle_3_UnisonEnemy,
    Battle_3_End,
}
