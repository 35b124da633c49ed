namespace VEM.Battle;

[FromTemplate]
public sealed class BattleLifetimeScope : LifetimeScope
{
    BattleSceneView view = null!;

    protected override IPostInitializable CreatePresenter() => new ZORBattleManager(view);
}
