using Microsoft.Extensions.DependencyInjection;

namespace VEM.Quest;

public sealed class QuestRootScope : ScreenScopeBase
{
    [FromTemplate]
    QuestRootView view = null!;

    protected override void Configure(IServiceCollection builder)
    {
        builder.AddSingleton<QuestRootModel>();
        builder.AddSingleton(view);
        RegisterEntryPoint<QuestRootPresenter>(builder);
    }
}
