namespace VEM.Title;

public interface ITutorialCheckModel : IModel;

/// <summary>Empty: <see cref="TutorialManager"/> knows the player's progress.</summary>
public sealed class TutorialCheckModel : ITutorialCheckModel;

public sealed class TutorialCheckView : Component, IView
{
    /// <summary>The parent object of the opening movie.</summary>
    [FromTemplate]
    public SceneObject MovieRoot { get; private set; } = null!;
}

[FromTemplate]
public sealed class TutorialCheckLifetimeScope : LifetimeScope
{
    TutorialCheckView view = null!;

    protected override IPostInitializable CreatePresenter() => new TutorialCheckPresenter(new TutorialCheckModel(), view);
}
