using Microsoft.Extensions.DependencyInjection;

namespace VEM.Items;

public sealed class WarehouseRootScope : ScreenScopeBase
{
    [FromTemplate]
    WarehouseRootView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<WarehouseRootModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<WarehouseRootPresenter>(builder);
    }
}
