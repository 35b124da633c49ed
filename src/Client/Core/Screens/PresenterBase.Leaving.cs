namespace VEM.SceneManagement;

// The ways out of a screen.
public abstract partial class PresenterBase
{
    /// <summary>The way back to this screen, for those who leave it by the header, by a popup or for a reward's detail.</summary>
    protected internal virtual HistoryModel CreateHeaderHistoryModel() =>
        new(SceneController.CurrentPresenter?.Presenter ?? Presenter.Home, null);

    /// <summary>Leaves for another screen: open popups close, and the action ends here.</summary>
    /// <param name="history">The way back, if there is to be one.</param>
    /// <param name="isSimple">The small overlay, not the full one.</param>
    protected internal async Task ChangeScene(IPresenterModel next, IHistoryModel? history, bool isSimple = true, bool isRelease = true)
    {
        StopIfOver();
        await Root.Leave(new SceneModel(next, history, isRelease), isSimple);
        Abandon();
    }

    /// <summary>Goes back one screen, without a history to the home screen. The action ends here.</summary>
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

    /// <returns>Whether the next screen stands.</returns>
    async Task<bool> Leave(SceneModel scene, bool isSimple)
    {
        using IDisposable hold = Gate.Hold(Alive);
        // The small overlay only dims: without the fade the next screen would be seen while it is being built.
        await Task.WhenAll(ShowLoading(isSimple), HeaderController.Hide(), isSimple ? FadeOut() : FooterController.Hide());
        StopIfOver();
        // First, so that nobody takes the popups' going for an answer.
        EndVisit();
        PopupController.RemoveAll();
        return await SceneController.OnEnd(scene);
    }
}
