using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The enemies on the field.</summary>
public sealed class ZORBattleEnemyView : BattleView
{
    public Vector2 PointOf(ZORBattleNote note) => new((note.StageSlot - 2) * 170, 100);

    public void Face(ZORBattleNote enemy) { }

    public void Engage(ZORBattleNote attacker, ZORBattleNote target) { }

    public void Engage(ExSkillUse use) { }

    public void EngageAll(ZORBattleNote leader) { }

    public void SetMultiAction(IReadOnlyList<ZORBattleNote> enemies) { }

    public Task SetAlphaOut() => Task.CompletedTask;
}
