namespace VEM.Character;

/// <summary>
/// The detail screen of an owned character or sister. It is a sub-screen of the roster, the team menu and the quest scene.
/// </summary>
public abstract class OwnedDetailPresenter<TModel, TView>(TModel model, TView view, IDetailHost host)
    : DetailPresenter<TModel, TView>(model, view)
    where TModel : IModel
    where TView : DetailView
{
    protected readonly IDetailHost host = host;

    protected sealed override IReadOnlyList<int> Neighbours => host.SelectCharaUnitIds;
    protected sealed override int ShownId => host.UnitId.CurrentValue;
    protected sealed override bool HasFooter => true;
    protected virtual TextType Title => host.GetCharaDetailScreenNameType();

    /// <summary>Sets music, background and window, which are the same for all characters and sisters.</summary>
    protected async Task EnterRoom()
    {
        await PreparationMood.Enter();
        StopIfOver();
        view.ChengeWindowSize(CharaDetailWindowSize.M);
        view.Background.Hide();
    }

    protected void ShowHeader()
    {
        HeaderController.Refresh();
        HeaderController.InjectData(useBackBtn: true, Title, useHeaderElements: true, isHelpButton: true);
    }

    /// <summary>
    /// Fetches all data of the shown character or sister again, but draws nothing yet, so that an animation can be played first.
    /// </summary>
    protected abstract Task Refetch();

    /// <summary>Draws the header, the name plate and the page from the data that was fetched last.</summary>
    protected abstract void Draw();

    /// <summary>
    /// Sends the request for a step of growth, and fetches the new data. Call <see cref="Celebrate{T}"/> or <see cref="Draw"/> afterwards
    /// to show it. If the server refuses the request, the page was out of date: it is drawn again, and the running action ends.
    /// </summary>
    protected async Task<TAnswer> TakeStep<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult
    {
        TAnswer? done = await TryFetch(name, request);
        if (!await Attempt(Refetch))
        {
            // Leave the detail screen: its page still has the old data, and would offer the same step of growth again.
            StopIfOver();
            await BackbuttonAction();
            Abandon();
        }
        if (done is null)
        {
            Draw();
            Abandon();
        }
        return done;
    }

    /// <summary>
    /// Plays the animation for a step of growth, and draws the new state. If the animation's template is missing, only draws the new state.
    /// </summary>
    /// <param name="dress">Fills the animation's template before it is played.</param>
    protected async Task Celebrate<T>(string path, Action<T>? dress = null)
        where T : Celebration
    {
        using IDisposableAsset<Template>? template = await AssetWrapper<Template>.Load(path, Gone);
        StopIfOver();
        if (template is null)
        {
            Draw();
            return;
        }
        using IDisposable quiet = HoldBackNotices();
        var celebration = template.Value.Instantiate<T>(view.Object);
        dress?.Invoke(celebration);
        await Task.WhenAll(HideLoading(), celebration.Play(view, Draw));
        celebration.Object.DestroyNow();
        StopIfOver();
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override Task BackbuttonAction()
    {
        ShowLoading(isSimple: true).Forget();
        host.LeaveDetail();
        return Task.CompletedTask;
    }

    /// <summary>Creates a history entry that leads back to the same character or sister on the same tab.</summary>
    protected internal sealed override HistoryModel CreateHeaderHistoryModel() => host.WayBackToDetail(this);
}
