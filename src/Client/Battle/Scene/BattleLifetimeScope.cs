namespace VEM.Battle;

public sealed class BattleLifetimeScope : LifetimeScope
{
    [FromTemplate]
    BattleSceneView view = null!;

    protected override IPostInitializable CreatePresenter() => new ZORBattleManager(view);
}
