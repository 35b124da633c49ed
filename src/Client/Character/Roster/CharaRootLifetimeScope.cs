using Microsoft.Extensions.DependencyInjection;

namespace VEM.Character;

public sealed class CharaRootLifetimeScope : ScreenScopeBase
{
    [FromTemplate]
    CharaRootView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<CharaRootModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<CharaRootPresenter>(builder);
    }
}
