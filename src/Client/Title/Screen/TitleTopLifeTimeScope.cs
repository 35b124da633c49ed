namespace VEM.Title;

[FromTemplate]
public sealed class TitleTopLifeTimeScope : LifetimeScope
{
    TitleView view = null!;

    protected override IPostInitializable CreatePresenter() => new TitlePresenter(new TitleModel(), view);
}
