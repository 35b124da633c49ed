using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Plays the cut-ins.</summary>
public sealed class EffectCutinManager : BattleView
{
    public void NormalCutin(NormalBlow attack, Action onInterrupt) => After(0.5f, onInterrupt);

    public void ExCutin(ExSkillUse use, Action onEnd) => After(1, onEnd);

    public void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd) => After(1.5f, onEnd);

    public void WarningCutin(ZORBattleNote boss, Action onEnd) => After(1.5f, onEnd);

    public void SpSkillCutin(ZORBattleNote boss, Action onEnd) => After(1.5f, onEnd);
}
