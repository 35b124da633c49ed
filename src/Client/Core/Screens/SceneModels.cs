namespace VEM.SceneManagement;

/// <summary>What a screen is opened with; each screen has its own.</summary>
public interface IPresenterElementsModel : IDisposable
{
    // Few of them have anything to release.
    void IDisposable.Dispose() { }
}

public interface IPresenterModel : IDisposable
{
    Presenter Presenter { get; }
    IPresenterElementsModel? PresenterElementsModel { get; }
}

/// <summary>Marks an entry of the back history.</summary>
public interface IHistoryModel : IPresenterModel;

/// <summary>A switch to another screen.</summary>
public interface ISceneModel : IDisposable
{
    IPresenterModel Next { get; }

    /// <summary>The entry for the way back to the present screen; null for none.</summary>
    IHistoryModel? History { get; }

    /// <summary>Whether assets that nobody uses are unloaded on the way.</summary>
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
