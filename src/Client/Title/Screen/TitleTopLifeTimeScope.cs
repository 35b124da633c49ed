using Microsoft.Extensions.DependencyInjection;

namespace VEM.Title;

public sealed class TitleTopLifeTimeScope : LifetimeScope
{
    [FromTemplate]
    TitleView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<TitleModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<TitlePresenter>(builder);
    }
}
