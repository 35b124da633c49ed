/*
 * Draws one unit's point gauge by polling the unit, not by listening to events. Follow picks the
 * unit and draws it at once; from then on LateUpdate reads the gauge in each frame and calls
 * SetRump only when the count or maximum differs from what is shown.
 */
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A unit's awakening gauge: a lamp for each point, or a counter if there are too many.</summary>
[FromTemplate]
public sealed class ZORBattleSpecificGaugeView : Component
{
    const string AnimationID = "AnimationID";

    static readonly SKColor RumpNormalTextColor = new(255, 255, 193);
    static readonly SKColor RumpMaxTextColor = new(11, 24, 67);

    Animator effectAnimator = null!;
    SpriteView icon = null!;
    SceneObject[] rumpBase = [];
    SceneObject[] rumpOn = [];
    SceneObject rumpOver = null!;
    SceneObject rumpMax = null!;
    Label rumpOverText = null!;

    ZORBattleNote? note;
    (int Count, int Max) shown;

    /// <summary>Shows the gauge of this unit from now on. It is hidden if the unit has none.</summary>
    public void Follow(ZORBattleNote unit)
    {
        (note, shown) = (unit, default);
        if (unit.SpecificSkillData is { MaxGauge: > 0 } gauge)
            icon.UpdateRender($"Assets/AssetBundles/Sprites/Skill/specific_{gauge.Data.icon_id:0000}.png").Forget();
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        if (note?.SpecificSkillData is not { } gauge)
            return;
        effectAnimator.Object.SetActive(gauge.MaxGauge > 0);
        int count = Math.Clamp(gauge.NowGauge, 0, gauge.MaxGauge);
        // Follow resets the shown pair to (0, 0), which can't match a gauge whose maximum is above
        // 0, so a new unit is redrawn even if its numbers equal those of the previous one.
        if ((count, gauge.MaxGauge) != shown)
            SetRump(count, gauge.MaxGauge);
        // During awakening, 2 is sent only at exactly one point; a count of 0 gives 1.
        effectAnimator.SetInteger(
            AnimationID,
            !gauge.IsAwakening ? 0
                : count == 1 ? 2
                : 1
        );
    }

    void SetRump(int count, int max)
    {
        shown = (count, max);
        // With five lamps, a maximum of 5 lights lamps and 6 switches to the counter.
        bool hasLamps = max <= rumpBase.Length;
        for (int i = 0; i < rumpBase.Length; i++)
        {
            rumpBase[i].SetActive(hasLamps && i < max);
            rumpOn[i].SetActive(i < count);
        }
        rumpOver.SetActive(!hasLamps);
        rumpMax.SetActive(count >= max);
        (rumpOverText.Text, rumpOverText.Color) = ($"{count}/{max}", count >= max ? RumpMaxTextColor : RumpNormalTextColor);
    }
}
