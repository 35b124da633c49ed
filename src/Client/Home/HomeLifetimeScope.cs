/*
 * Creates the home screen's presenter with a new model, after initializing the view it receives.
 */
namespace VEM.Home;

[FromTemplate]
public sealed class HomeLifetimeScope : LifetimeScope
{
    HomeView view = null!;

    protected override IPostInitializable CreatePresenter()
    {
        view.Initialize();
        return new HomePresenter(new HomeModel(), view);
    }
}
