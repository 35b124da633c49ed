namespace VEM.SceneManagement;

/// <summary>The parameters with which a screen is opened. Each screen has its own class.</summary>
public interface IPresenterElementsModel : IDisposable
{
    // Most parameters have nothing to release.
    void IDisposable.Dispose() { }
}

public interface IPresenterModel : IDisposable
{
    Presenter Presenter { get; }
    IPresenterElementsModel? PresenterElementsModel { get; }
}

/// <summary>Marks an entry of the history, to which the player can go back.</summary>
public interface IHistoryModel : IPresenterModel;

/// <summary>A switch to another screen.</summary>
public interface ISceneModel : IDisposable
{
    IPresenterModel Next { get; }

    /// <summary>The history entry with which the player can return to the current screen; null for none.</summary>
    IHistoryModel? History { get; }

    /// <summary>Whether to unload unused assets during the switch.</summary>
    bool IsRelease { get; }
}

public class PresenterModel(Presenter presenter, IPresenterElementsModel? presenterElementsModel) : ModelBase, IPresenterModel
{
    public Presenter Presenter { get; } = presenter;
    public IPresenterElementsModel? PresenterElementsModel { get; } = presenterElementsModel;
}

public sealed class HistoryModel(Presenter presenter, IPresenterElementsModel? presenterElementsModel)
    : PresenterModel(presenter, presenterElementsModel),
        IHistoryModel;

public sealed class SceneModel(IPresenterModel next, IHistoryModel? history, bool isRelease) : ModelBase, ISceneModel
{
    public IPresenterModel Next => next;
    public IHistoryModel? History => history;
    public bool IsRelease => isRelease;
}
