namespace VEM.Home;

public sealed class HomeLifetimeScope : LifetimeScope
{
    [FromTemplate]
    HomeView view = null!;

    protected override IPostInitializable CreatePresenter()
    {
        view.Initialize();
        return new HomePresenter(new HomeModel(), view);
    }
}
