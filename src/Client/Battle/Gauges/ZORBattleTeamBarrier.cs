using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A team's barrier: its HP, or its remaining hits, separated by lines. It blinks shortly before it ends.</summary>
[FromTemplate]
public sealed class ZORBattleTeamBarrier : Component
{
    CanvasGroup barrierRoot = null!;
    TrailingGauge gauge = null!;
    Label valueText = null!;
    SceneObject lineRoot = null!;

    [FromTemplate]
    Template lineTemplate = null!;

    BarrierSkillData? barrier;

    /// <summary>A barrier that withstands more hits than this is drawn without lines between the hits.</summary>
    const int MostParts = 20;

    public void Show(BarrierSkillData? now)
    {
        bool isNew = now != barrier;
        barrier = now;
        barrierRoot.Object.SetActive(now is not null);
        if (now is null)
            return;
        float share = (float)now.Value / Math.Max(now.MaxValue, 1);
        valueText.Text = now.IsHpBarrier ? $"{now.Value}" : $"{now.Value}回";
        if (isNew)
        {
            gauge.Rise(share);
            Divide(now.IsHpBarrier || now.MaxValue > MostParts ? 1 : (int)now.MaxValue);
        }
        else
            gauge.Show(share);
    }

    void Divide(int parts)
    {
        while (lineRoot.Children.Count > 0)
            lineRoot.Children[0].DestroyNow();
        for (int i = 1; i < parts; i++)
            lineTemplate.Instantiate(lineRoot).Place.AnchoredPosition = new Vector2(lineRoot.Place.Size.X * i / parts, 0);
    }

    protected override void LateUpdate()
    {
        if (barrier is not null)
            barrierRoot.Alpha = Blink.RunningOut(barrier.Time);
    }
}
