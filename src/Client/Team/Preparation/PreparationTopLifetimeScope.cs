using Microsoft.Extensions.DependencyInjection;

namespace VEM.Team;

public sealed class PreparationTopLifetimeScope : LifetimeScope
{
    [FromTemplate]
    PreapartionTopView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        view.Initialize();
        builder.AddSingleton<PreparationTopModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<PreparationTopPresenter>(builder);
    }
}
