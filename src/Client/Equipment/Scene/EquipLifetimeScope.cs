using Microsoft.Extensions.DependencyInjection;

namespace VEM.Equipment;

public sealed class EquipLifetimeScope : ScreenScopeBase
{
    [FromTemplate]
    EquipRootView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<EquipRootModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<EquipRootPresenter>(builder);
    }
}
