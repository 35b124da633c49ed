using Microsoft.Extensions.DependencyInjection;

namespace VEM.Home;

public sealed class HomeLifetimeScope : LifetimeScope
{
    [FromTemplate]
    HomeView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        view.Initialize();
        builder.AddSingleton<HomeModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<HomePresenter>(builder);
    }
}
