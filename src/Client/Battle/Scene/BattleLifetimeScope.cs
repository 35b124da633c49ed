using Microsoft.Extensions.DependencyInjection;

namespace VEM.Battle;

public sealed class BattleLifetimeScope : LifetimeScope
{
    [FromTemplate]
    BattleSceneView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton(view);
        RegisterEntryPoint<ZORBattleManager>(builder);
    }
}
