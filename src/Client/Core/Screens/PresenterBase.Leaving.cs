namespace VEM.SceneManagement;

// The methods that leave a screen.
public abstract partial class PresenterBase
{
    /// <summary>
    /// Creates the history entry for this screen. It is used when the player leaves by the header or a popup, or opens a reward's detail.
    /// </summary>
    protected internal virtual HistoryModel CreateHeaderHistoryModel() =>
        new(SceneController.CurrentPresenter?.Presenter ?? Presenter.Home, null);

    /// <summary>Switches to another screen. Open popups close, and the action ends here.</summary>
    /// <param name="history">The history entry with which the player can return to this screen; null for none.</param>
    /// <param name="isSimple">Whether to show the small overlay instead of the full one.</param>
    protected internal async Task ChangeScene(IPresenterModel next, IHistoryModel? history, bool isSimple = true, bool isRelease = true)
    {
        StopIfOver();
        await Root.Leave(new SceneModel(next, history, isRelease), isSimple);
        Abandon();
    }

    /// <summary>Switches to another screen. Open popups close, and the action ends here.</summary>
    /// <param name="elements">The parameters with which the next screen is opened.</param>
    /// <param name="comesBack">Whether the next screen's back button leads here.</param>
    /// <param name="isSimple">Whether to show the small overlay instead of the full one.</param>
    protected internal Task LeaveFor(
        Presenter screen,
        IPresenterElementsModel? elements = null,
        bool comesBack = true,
        bool isSimple = true
    ) => ChangeScene(new PresenterModel(screen, elements), comesBack ? CreateHeaderHistoryModel() : null, isSimple);

    /// <summary>Goes back one screen, or to the home screen if the history is empty. The action ends here.</summary>
    protected async Task GoBack()
    {
        StopIfOver();
        IHistoryModel? last = SceneController.GetLastHistory();
        SceneController.RemoveLastHistory();
        var next = new PresenterModel(last?.Presenter ?? Presenter.Home, last?.PresenterElementsModel);
        bool isSimple = next.Presenter is not (Presenter.Home or Presenter.Gacha or Presenter.SeasonPass);
        await Root.Leave(new SceneModel(next, null, isRelease: next.Presenter != Presenter.Preaparation), isSimple);
        Abandon();
    }

    /// <returns>Whether the next screen was opened.</returns>
    async Task<bool> Leave(SceneModel scene, bool isSimple)
    {
        using IDisposable hold = Gate.Hold(Gone);
        // The small overlay only dims the screen. Without the fade, the player would see the next screen being built.
        await Task.WhenAll(ShowLoading(isSimple), HeaderController.Hide(), isSimple ? FadeOut() : FooterController.Hide());
        StopIfOver();
        // End the running action before its popup is removed. Otherwise it would take the removal for the player's answer.
        EndVisit();
        PopupController.RemoveAll();
        return await SceneController.OnEnd(scene);
    }
}
