namespace VEM.Title;

public interface ITutorialCheckModel : IModel;

/// <summary>The screen knows nothing of its own: <see cref="TutorialManager"/> holds the progress.</summary>
public sealed class TutorialCheckModel : ITutorialCheckModel;

public sealed class TutorialCheckView : Component, IView
{
    /// <summary>What the opening movie is shown in.</summary>
    [FromTemplate]
    public SceneObject MovieRoot { get; private set; } = null!;
}

[FromTemplate]
public sealed class TutorialCheckLifetimeScope : LifetimeScope
{
    TutorialCheckView view = null!;

    protected override IPostInitializable CreatePresenter() => new TutorialCheckPresenter(new TutorialCheckModel(), view);
}
