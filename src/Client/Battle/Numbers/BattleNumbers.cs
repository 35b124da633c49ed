using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows damage and heals where they belong: above a team, or above an enemy with its own HP.</summary>
[FromTemplate]
public sealed class BattleNumbers : BattleView, IBattleListener
{
    ZORBattleDamageTextView playerView = null!;
    ZORBattleDamageTextView enemyView = null!;
    ZORBattleDamageTextView[] individualViews = [];

    readonly Dictionary<ZORBattleTeam, long> knownHp = [];
    readonly List<(ZORBattleNote Note, Hit Hit)> ownHits = [];

    public void TeamInitialized(ZORBattleTeam team) => knownHp[team] = team.HP;

    public void HpChanged(ZORBattleTeam team, HpChange change)
    {
        long gain = team.HP - knownHp.GetValueOrDefault(team, team.HP);
        knownHp[team] = team.HP;
        if (gain > 0 && !team.HasOwnHp)
            Over(team).RecoverView(gain);
    }

    public void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) =>
        Over(team)
            .DamageView(Screen.ShowsCompatibility ? hit : hit with { Compatibility = AbilityCompatibility.None, Rate = 0 }, isInvalid);

    public void CompatibilityShown(ZORBattleTeam team, AbilityCompatibility compatibility)
    {
        if (Screen.ShowsCompatibility)
            Over(team).SetAbilityCompatibility(compatibility);
    }

    /// <summary>
    /// Marks a team that has lost HP by reflected damage, for which no number is shown. Teams whose units have their own HP get no mark.
    /// </summary>
    public void DamageReflected(ZORBattleTeam team)
    {
        if (!team.HasOwnHp)
            Over(team).ShowReflection();
    }

    public void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits)
    {
        if (!target.Team.HasOwnHp)
            Over(target.Team).MultistageDamageView([.. hits]);
    }

    public void OwnHpLost(ZORBattleNote note, Hit? hit)
    {
        if (hit is { } blow)
            ownHits.Add((note, blow));
    }

    ZORBattleDamageTextView Over(ZORBattleTeam team)
    {
        if (team.IsPlayer)
            return playerView;
        enemyView.Place.AnchoredPosition = Screen.attackView.MiddleOf(team);
        return enemyView;
    }

    /// <summary>Shows all hits that an enemy has received within one frame as one series.</summary>
    protected override void LateUpdate()
    {
        if (ownHits.Count == 0)
            return;
        foreach (IGrouping<ZORBattleNote, Hit> hits in ownHits.GroupBy(each => each.Note, each => each.Hit))
        {
            ZORBattleDamageTextView view = individualViews[hits.Key.LaneId];
            view.Place.AnchoredPosition = Screen.PointOf(hits.Key);
            view.MultistageDamageView([.. hits]);
        }
        ownHits.Clear();
    }
}
