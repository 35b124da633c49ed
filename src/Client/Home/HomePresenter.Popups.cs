namespace VEM.Home;

// What all that opens popups over the screen has in common.
public sealed partial class HomePresenter
{
    /// <summary>Opens a popup that closes by itself, and waits for its button. Meanwhile the screen answers to nothing else.</summary>
    async Task<int> Ask<T>(IPopupModel popup)
        where T : PopupPresenterBase, new()
    {
        disposer.Clear();
        return (await Answer(await PopupController.Show<T>(popup))).BtnId;
    }

    /// <summary>Waits for a popup's answer.</summary>
    async Task<IPopupData> Answer(Observable<IPopupData> answers)
    {
        IPopupData answer = await answers.FirstAsync();
        StopIfOver();
        return answer;
    }

    /// <summary>Ends what has waited for a popup or for the server while the player left the screen.</summary>
    void StopIfOver()
    {
        if (disposed || HttpClient.IsRestarting)
            throw new OperationCanceledException();
    }

    /// <summary>Asks the server under the small overlay.</summary>
    /// <returns>None when the call failed; the player has read why.</returns>
    async Task<TAnswer?> Fetch<TRequest, TAnswer>(ApiName name, TRequest request)
        where TRequest : IRequest
        where TAnswer : class, IResult
    {
        await ShowLoading(true);
        var answer = await RepositoryClient.Get<TRequest, TAnswer>(name, request);
        StopIfOver();
        await HideLoading();
        return answer;
    }
}
