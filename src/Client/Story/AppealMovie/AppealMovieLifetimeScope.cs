namespace VEM.Story;

public sealed class AppealMovieLifetimeScope : LifetimeScope
{
    [FromTemplate]
    AppealMovieRootView view = null!;

    protected override IPostInitializable CreatePresenter() => new AppealMovieRootPresenter(new AppealMovieRootModel(), view);
}
