using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The EX gauge in four phases, of which the full ones flash, with a marker for each sub gauge.</summary>
public sealed class ZORBattleTeamEx : Component
{
    const float PointsPerSecond = 320;
    const string Present = "Present";

    [FromTemplate]
    SlidersPhasedChanger phasedChanger = null!;

    [FromTemplate]
    Image[] flashImages = [];

    [FromTemplate]
    Animator[] subGauges = [];

    [FromTemplate]
    Label exValueText = null!;

    int shownTotal = -1;

    /// <summary>Called in every frame: a gain runs up, and what is spent is gone at once.</summary>
    public void Show(int value, int subGaugeCount)
    {
        float shown = phasedChanger.Value = Math.Min(phasedChanger.Value + PointsPerSecond * Clock.Delta, value);
        int fullPhases = (int)shown * flashImages.Length / ZORBattleTeam.MaxSkillGauge;
        for (int i = 0; i < flashImages.Length; i++)
            flashImages[i].Alpha = i < fullPhases ? 0.15f + Blink.Pulse * 0.6f : 0;
        for (int i = 0; i < subGauges.Length; i++)
        {
            if (i < subGaugeCount || subGauges[i].State != "None")
                subGauges[i].SetInteger(Present, i < subGaugeCount ? 1 : 0);
        }
        int total = (int)shown + ZORBattleTeam.SubGaugeWorth * subGaugeCount;
        if (total != shownTotal)
            exValueText.Text = $"{shownTotal = total}";
    }
}
