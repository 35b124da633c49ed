using Microsoft.Extensions.DependencyInjection;

namespace VEM.Missions;

public sealed class LoginBonusLifetimeScope : LifetimeScope
{
    [FromTemplate]
    LoginBonusTopView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<ILoginBonusTopModel, LoginBonusTopModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<LoginBonusTopPresenter>(builder);
    }
}
