using Microsoft.Extensions.DependencyInjection;

namespace VEM.Story;

public sealed class AppealMovieLifetimeScope : LifetimeScope
{
    [FromTemplate]
    AppealMovieRootView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<IAppealMovieRootModel, AppealMovieRootModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<AppealMovieRootPresenter>(builder);
    }
}
