/*
 * Creates the appeal movie screen's presenter, giving it a new model and this scope's view.
 */
namespace VEM.Story;

[FromTemplate]
public sealed class AppealMovieLifetimeScope : LifetimeScope
{
    AppealMovieRootView view = null!;

    protected override IPostInitializable CreatePresenter() => new AppealMovieRootPresenter(new AppealMovieRootModel(), view);
}
