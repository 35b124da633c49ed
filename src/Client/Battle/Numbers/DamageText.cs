using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The number for a hit, with its marks. It fades out by itself. Negative damage is shown as a heal.</summary>
[FromTemplate]
public sealed class DamageText : Component
{
    const int HighestRate = 999;
    const float CriticalScale = 1.25f;

    static readonly SKColor criticalColor = new(255, 216, 64);
    static readonly SKColor recoverColor = new(120, 255, 130);
    static readonly SKColor invalidColor = new(170, 200, 235);
    static readonly SKColor weakGaugeColor = new(232, 190, 255);

    TimelinePlayer animDirector = null!;
    CustomNubers damage = null!;
    Label upRate = null!;
    Label downRate = null!;
    SceneObject critical = null!;
    SceneObject heal = null!;
    SceneObject week = null!;
    SceneObject resist = null!;
    SceneObject invalid = null!;

    /// <summary>Shown if the blow has lowered the weak gauge instead of the HP.</summary>
    SceneObject weakGauge = null!;

    /// <summary>The seconds since the number has appeared; infinite if it isn't shown.</summary>
    public float Age => animDirector.IsPlaying ? animDirector.Time : float.PositiveInfinity;

    public static string RateText(long rate) => rate < 0 ? $"-{-rate:d3}" : $"+{Math.Min(rate, HighestRate):d3}";

    public void PlayDamage(Hit hit, bool isInvalid, SKColor plain)
    {
        bool isHeal = hit.Damage < 0;
        bool wearsGauge = isInvalid && hit.Damage > 0;
        SKColor color =
            isHeal ? recoverColor
            : wearsGauge ? weakGaugeColor
            : isInvalid || hit.Damage == 0 ? invalidColor
            : hit.IsCritical ? criticalColor
            : plain;
        animDirector.Object.SetActive(true);
        animDirector.Play();
        damage.Play(Math.Abs(hit.Damage), color);
        damage.Place.LocalScale = new Vector3(new Vector2(hit.IsCritical ? CriticalScale : 1), 1);
        upRate.Object.SetActive(!isHeal && hit.Rate >= 0);
        downRate.Object.SetActive(hit.Rate < 0 && !wearsGauge);
        upRate.Text = downRate.Text = $"{RateText(hit.Rate)}%";
        critical.SetActive(hit.IsCritical);
        heal.SetActive(isHeal);
        invalid.SetActive(isInvalid && !wearsGauge);
        weakGauge.SetActive(wearsGauge);
        SetAbilityCompatibility(hit.Compatibility);
    }

    public void SetAbilityCompatibility(AbilityCompatibility type)
    {
        bool isMarked = invalid.ActiveSelf || weakGauge.ActiveSelf;
        week.SetActive(type == AbilityCompatibility.Week && !isMarked);
        resist.SetActive(type == AbilityCompatibility.Resist && !isMarked);
    }
}
