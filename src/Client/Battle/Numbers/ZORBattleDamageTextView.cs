using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The numbers above a team or an enemy. If several appear within a short time, each has its own line.</summary>
[FromTemplate]
public sealed class ZORBattleDamageTextView : Component
{
    const int StageMilliseconds = 100;

    /// <summary>The seconds for which a number keeps its line, so that it can be read.</summary>
    const float ReadingSeconds = 0.7f;

    /// <summary>How long a heal is delayed after a blow, so that the damage can be read first.</summary>
    const float BlowAloneSeconds = 0.5f;

    DamageText[] lines = [];
    TimelinePlayer reflection = null!;

    [FromTemplate]
    SKColor textColor = default;

    /// <summary>
    /// The damage that was shown in this frame, and how effective the attack's attribute is. The rules report both in the same frame, in
    /// any order.
    /// </summary>
    (DamageText? Text, AbilityCompatibility? Compatibility) ofThisFrame;
    double lastBlow = double.NegativeInfinity;

    public void DamageView(Hit hit, bool isInvalid = false)
    {
        lastBlow = Clock.Now;
        DamageText text = FreeLine();
        text.PlayDamage(hit with { Compatibility = ofThisFrame.Compatibility ?? hit.Compatibility }, isInvalid, textColor);
        ofThisFrame.Text = text;
    }

    public void RecoverView(long amount)
    {
        StartRoutine(async stop =>
        {
            await Clock.Until(() => Clock.Now >= lastBlow + BlowAloneSeconds, stop);
            FreeLine().PlayDamage(new Hit(-amount), isInvalid: false, textColor);
        });
    }

    /// <summary>Shows the total damage of several hits. It counts up hit by hit.</summary>
    public void MultistageDamageView(Hit[] hits) =>
        StartRoutine(async stop =>
        {
            (DamageText text, long total) = (FreeLine(), 0);
            foreach (Hit hit in hits)
            {
                text.PlayDamage(hit with { Damage = total += hit.Damage }, isInvalid: false, textColor);
                await Clock.Delay(StageMilliseconds, stop);
            }
        });

    public void ShowReflection()
    {
        reflection.Object.SetActive(true);
        reflection.Play();
    }

    public void SetAbilityCompatibility(AbilityCompatibility type)
    {
        ofThisFrame.Compatibility = type;
        ofThisFrame.Text?.SetAbilityCompatibility(type);
    }

    DamageText FreeLine() => Array.Find(lines, line => line.Age > ReadingSeconds) ?? lines.MaxBy(line => line.Age)!;

    protected override void LateUpdate() => ofThisFrame = default;
}
