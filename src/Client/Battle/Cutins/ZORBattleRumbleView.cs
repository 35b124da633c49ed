using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The clash of two groups that have arrived together.</summary>
public sealed class ZORBattleRumbleView : BattleView
{
    public void RumbleClash(Rumble rumble, Action onEnd) => After(2, onEnd);
}
