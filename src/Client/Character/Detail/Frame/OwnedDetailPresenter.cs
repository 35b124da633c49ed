namespace VEM.Character;

/// <summary>The detail of one of the player's own, as a sub-screen of the roster, of the team menu or of the quest scene.</summary>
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

    /// <summary>Music, background and window, which are the same whoever is shown.</summary>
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

    /// <summary>Asks again for all that is shown of her. Nothing is drawn, so that a celebration can come first.</summary>
    protected abstract Task Refetch();

    /// <summary>Header, name plate and page, from what was fetched last.</summary>
    protected abstract void Draw();

    /// <summary>
    /// Pays for a step of growth and fetches what she has become; <see cref="Celebrate{T}"/> or <see cref="Draw"/> then shows it. A
    /// refusal means that the page was out of date: it is drawn anew, and the action ends here.
    /// </summary>
    protected async Task<TAnswer> TakeStep<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult
    {
        TAnswer? done = await TryFetch(name, request);
        if (!await Attempt(Refetch))
        {
            // The page would offer the same step again.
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

    /// <summary>Celebrates a step that has been paid for, and draws the new state; that also where the template is missing.</summary>
    /// <param name="dress">Tells the celebration what it is to show.</param>
    protected async Task Celebrate<T>(string path, Action<T>? dress = null)
        where T : Celebration
    {
        using IDisposableAsset<Template>? template = await AssetWrapper<Template>.Load(path, Alive);
        StopIfOver();
        if (template is null)
        {
            Draw();
            return;
        }
        using IDisposable quiet = GameManager.Instance.MissionNoticeManager.HoldBack();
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

    /// <summary>It leads back to the same one on the same tab.</summary>
    protected internal sealed override HistoryModel CreateHeaderHistoryModel() => DetailHistory.Of(this, host);
}
