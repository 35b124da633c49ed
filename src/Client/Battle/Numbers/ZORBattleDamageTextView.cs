using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The numbers over a side or over one enemy. Those that come close together take a line each.</summary>
public sealed class ZORBattleDamageTextView : Component
{
    const int StageMilliseconds = 100;

    /// <summary>For so long a number keeps its line.</summary>
    const float ReadingSeconds = 0.7f;

    /// <summary>A heal that answers a blow comes when that has been read.</summary>
    const float BlowAloneSeconds = 0.5f;

    [FromTemplate]
    DamageText[] lines = [];

    [FromTemplate]
    SKColor textColor = default;

    /// <summary>The rules tell of an attribute's effect before or after its number; within a frame they belong together.</summary>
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

    /// <summary>Counts the total up, hit by hit.</summary>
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

    public void SetAbilityCompatibility(AbilityCompatibility type)
    {
        ofThisFrame.Compatibility = type;
        ofThisFrame.Text?.SetAbilityCompatibility(type);
    }

    DamageText FreeLine() => Array.Find(lines, line => line.Age > ReadingSeconds) ?? lines.MaxBy(line => line.Age)!;

    protected override void LateUpdate() => ofThisFrame = default;
}
