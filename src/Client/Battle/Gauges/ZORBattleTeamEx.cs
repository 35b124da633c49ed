using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The EX gauge in four segments, with a marker for each sub gauge. Full segments flash.</summary>
[FromTemplate]
public sealed class ZORBattleTeamEx : Component
{
    const float PointsPerSecond = 320;
    const string Present = "Present";
    static readonly SKColor gainColor = new(255, 226, 110);

    SlidersPhasedChanger phasedChanger = null!;
    Image[] flashImages = [];
    Animator[] subGauges = [];
    Label exValueText = null!;

    float reached;
    int shownTotal = -1;

    /// <summary>Shows the current values. Call it in every frame: gains are animated, losses are shown immediately.</summary>
    /// <param name="previewedGain">
    /// The gain of a previewed command. The gauge blinks up to the resulting value, and the number shows it.
    /// </param>
    public void Show(int value, int subGaugeCount, int previewedGain)
    {
        reached = Math.Min(reached + PointsPerSecond * Clock.Delta, value);
        float ahead = Math.Min(value + previewedGain, ZORBattleTeam.MaxSkillGauge);
        float shown = previewedGain > 0 ? ahead : reached;
        phasedChanger.Value = previewedGain > 0 && Blink.IsAhead ? ahead : reached;
        exValueText.Color = previewedGain > 0 ? gainColor : SKColors.White;
        int fullPhases = (int)reached * flashImages.Length / ZORBattleTeam.MaxSkillGauge;
        for (int i = 0; i < flashImages.Length; i++)
            flashImages[i].Alpha = i < fullPhases ? 0.15f + Blink.Pulse * 0.6f : 0;
        for (int i = 0; i < subGauges.Length; i++)
        {
            if (i < subGaugeCount || subGauges[i].State != "None")
                subGauges[i].SetInteger(Present, i < subGaugeCount ? 1 : 0);
        }
        int total = (int)shown + ZORBattleTeam.SubGaugeWorth * subGaugeCount;
        if (total != shownTotal)
        {
            shownTotal = total;
            exValueText.Text = $"{total}";
        }
    }
}
