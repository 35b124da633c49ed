/*
 * Passes one side's battle state on to its gauges. TeamInitialized keeps the team that matches the
 * template's flag, and the later events are ignored unless they concern that team. HP and barrier
 * are pushed by events, while stun and EX are read in each frame, because their gauges animate in
 * steps inside Show.
 */
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The gauges that a team shares.</summary>
[FromTemplate]
public sealed class ZORBattleTeamView : BattleView, IBattleListener
{
    [FromTemplate]
    bool isPlayer = false;

    ZORBattleTeamHp compHp = null!;
    ZORBattleTeamStan compStan = null!;
    ZORBattleTeamBarrier compBarrier = null!;

    [FromTemplate(Optional = true)]
    ZORBattleTeamEx? compEx = null;

    /// <summary>The text that explains what the enemies' bar counts.</summary>
    [FromTemplate(Optional = true)]
    Label? modeText = null;

    ZORBattleTeam? side;

    public void TeamInitialized(ZORBattleTeam team)
    {
        if (team.IsPlayer != isPlayer)
            return;
        side = team;
        compHp.Initialize(team);
        compStan.Initialize(team.MaxStunGauge);
        compBarrier.Show(team.BarrierSkill);
        // The order matters: a damage challenge is labelled as such even if its enemies have their
        // own HP, and the boss check is reached only if neither applies.
        modeText?.Text = team switch
        {
            { IsDamageChallenge: true } => "DAMAGE",
            { HasOwnHp: true } => "残り",
            _ => team.Units.Exists(note => note.IsBoss) ? "BOSS" : "ENEMY",
        };
    }

    public void HpChanged(ZORBattleTeam team, HpChange change)
    {
        if (team == side)
            compHp.Show(change);
    }

    public void BarrierChanged(ZORBattleTeam team)
    {
        if (team == side)
            compBarrier.Show(team.BarrierSkill);
    }

    protected override void LateUpdate()
    {
        if (side is null)
            return;
        compStan.Show(side.StunGauge);
        compEx?.Show(side.SkillGauge, side.SubSkillGauge, Screen.timeLine.PreviewedExGain);
    }
}
