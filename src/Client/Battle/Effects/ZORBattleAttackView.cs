using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Plays the effects of attacks and skills, and passes their signals to the rules.</summary>
public sealed class ZORBattleAttackView : BattleView
{
    public void NormalAttackEffect(NormalBlow attack, EffectSignals signals) => Play(signals, attack.Attacker.IsPlayer ? 2 : 1);

    public void ExSkillEffect(ExSkillUse use, EffectSignals signals) => Play(signals, 1.5f);

    public void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals) => Play(signals, 1.5f);

    public void RumbleEffect(Rumble rumble, EffectSignals signals) => Play(signals, 1);

    public void TimeUpEffect(EffectSignals signals) => Play(signals, 2);

    void Play(EffectSignals signals, float seconds)
    {
        After(0.4f, signals.Damage);
        After(seconds, signals.Next);
        After(seconds + 0.1f, signals.End);
    }
}
