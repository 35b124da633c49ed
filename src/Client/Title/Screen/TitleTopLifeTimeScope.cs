namespace VEM.Title;

public sealed class TitleTopLifeTimeScope : LifetimeScope
{
    [FromTemplate]
    TitleView view = null!;

    protected override IPostInitializable CreatePresenter() => new TitlePresenter(new TitleModel(), view);
}
