/*
 * Builds the sign-in screen's presenter from the view and a model that names the next screen.
 */
namespace VEM.Title;

public interface IPreStart : IModel
{
    /// <summary>The screen that opens after the sign-in.</summary>
    Presenter Next { get; }
}

public sealed record PreStartModel(Presenter Next) : IPreStart;

[FromTemplate]
public sealed class PreStartLifetimeScope : LifetimeScope
{
    PreStartView view = null!;

    /// <summary>
    /// Set this before CreatePresenter runs, because the model copies the value then.
    /// </summary>
    public Presenter Next { get; set; } = Presenter.Title;

    protected override IPostInitializable CreatePresenter() => new SmartPreStartPresenter(new PreStartModel(Next), view);
}
