/*
 * Shows the weak gauge entirely from WeakGaugeChanged; nothing is polled. Each event first sets
 * what is visible, then handles its kind of change, and last refreshes the texts and the marker
 * highlights. SetUp builds a marker per phase that has an HP position, and Warned takes away the
 * marker of the phase that begins.
 */
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A boss's weak gauge with its countdown. Marks on the HP bar show where the gauge's phases start.</summary>
[FromTemplate]
public sealed class ZORBattleWeakGaugeView : BattleView, IBattleListener
{
    const int UrgentTicks = 10;
    const string BreakSe = "SE_2216";

    SceneObject gaugeObject = null!;
    TrailingGauge weakGauge = null!;
    Label weakGaugeValueText = null!;
    Animator cautionAnimator = null!;
    Label cautionText = null!;
    Label weakText = null!;
    SceneObject weakBreakFilter = null!;
    SceneObject weakGaugeObjectRoot = null!;

    [FromTemplate]
    Template weakGaugeObject = null!;

    readonly Dictionary<ZORBattleTeamWeakGaugeData, SceneObject> markers = [];

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change)
    {
        gaugeObject.SetActive(gauge.IsWarning || gauge.IsBreak);
        cautionAnimator.Object.SetActive(gauge.IsWarning);
        weakBreakFilter.SetActive(gauge.IsBreak);
        switch (change)
        {
            case WeakGaugeChange.SetUp:
                PlaceMarkers(gauge);
                break;
            case WeakGaugeChange.Warned:
                Warn(gauge.NowWeakGauge!);
                break;
            // Without a countdown TicksLeft is null, the comparison is false, and the animation
            // stays as it is.
            case WeakGaugeChange.Counted when gauge.TicksLeft <= UrgentTicks:
                cautionAnimator.Play("Urgent");
                break;
            case WeakGaugeChange.Worn or WeakGaugeChange.Broken:
                // A value of 30 with a count of 120 fills a quarter of the bar. The current phase
                // must be set for these changes; the lower limit of 1 prevents a division by zero.
                weakGauge.Show((float)gauge.WeakGaugeValue / Math.Max(gauge.NowWeakGauge!.Count, 1));
                break;
        }
        if (change == WeakGaugeChange.Broken)
            BattleSe.Play(BreakSe);
        weakGaugeValueText.Text = $"{gauge.WeakGaugeValue}";
        cautionText.Text = gauge.TicksLeft is { } left ? $"<size=1.5em>{left}CT</size>経過後にSPスキル発動！" : "";
        // Highlight the markers while the enemies' HP can't fall below them. During a warning they can.
        foreach (SceneObject marker in markers.Values)
            marker.Children[0].SetActive(!gauge.IsWarning);
    }

    void Warn(ZORBattleTeamWeakGaugeData phase)
    {
        weakGauge.Rise(1);
        // Show only the first line: there is no room for the others, which are in the enemy's details.
        weakText.Text = $"弱点：{phase.Detail?.Split('\n')[0]}";
        cautionAnimator.Play("Calm");
        // Taking the marker out of the dictionary also keeps the highlight loop, which runs after
        // this, from touching a destroyed object. A phase without an HP position has no entry and
        // is skipped.
        if (markers.Remove(phase, out SceneObject? marker))
            marker.Destroy();
    }

    /// <summary>
    /// Replaces the markers of an earlier set-up, so it can run repeatedly without leaving old ones
    /// behind.
    /// </summary>
    void PlaceMarkers(ZORBattleTeamWeakGauge gauge)
    {
        foreach (SceneObject marker in markers.Values)
            marker.Destroy();
        markers.Clear();
        foreach (ZORBattleTeamWeakGaugeData phase in gauge.Phases)
        {
            if (phase.HpMarker is not { } hp)
                continue;
            SceneObject marker = markers[phase] = weakGaugeObject.Instantiate(weakGaugeObjectRoot);
            // The offset is proportional to HP: on a root 400 wide, a phase at 3000 of 12000 HP is
            // marked at 100.
            marker.Place.AnchoredPosition = new Vector2(weakGaugeObjectRoot.Place.Size.X * hp / Math.Max(Fight.Enemy.MaxHP, 1), 0);
        }
    }
}
