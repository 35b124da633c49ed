namespace VEM.SceneManagement;

/// <summary>Switches between screens, and keeps the history for the way back.</summary>
public static class SceneController
{
    public interface IService
    {
        Task<bool> Setup(SceneObject root, ISceneModel firstScene);
        Task<bool> OnEnd(ISceneModel nextScene);
        IHistoryModel? GetLastHistory();
        void RemoveLastHistory();
        void HistoryClear();
        IPresenterModel? CurrentPresenter { get; }
        PresenterBase? Screen => null;
    }

    static IService? service;

    public static IService Service
    {
        get => service ??= new SceneService();
        set => service = value;
    }

    /// <summary>The screen that is shown or being opened.</summary>
    public static IPresenterModel? CurrentPresenter => Service.CurrentPresenter;

    /// <summary>Whether the current screen is one on which maintenance and new versions aren't reported.</summary>
    public static bool CheckMaintenance => CurrentPresenter?.Presenter is Presenter.Maintenance or Presenter.PreStart;

    /// <summary>Whether the current screen comes before the player's assets are updated.</summary>
    public static bool BeforeReceiptAssetHash => CheckMaintenance || CurrentPresenter?.Presenter == Presenter.Title;

    /// <summary>The presenter of the screen or sub-screen that is shown. Null in a battle and while screens change.</summary>
    internal static PresenterBase? Front => Service.Screen?.Front;

    public static Task<bool> Setup(SceneObject root, ISceneModel firstScene) => Service.Setup(root, firstScene);

    /// <summary>Ends the current screen and opens the next one. Returns false if that has failed.</summary>
    public static Task<bool> OnEnd(ISceneModel nextScene) => Service.OnEnd(nextScene);

    public static IHistoryModel? GetLastHistory() => Service.GetLastHistory();

    public static void RemoveLastHistory() => Service.RemoveLastHistory();

    public static void HistoryClear() => Service.HistoryClear();
}
