namespace VEM.Story;

/// <summary>Shows the movies that the server has for the player, one after the other, and goes on to the home screen.</summary>
public sealed class AppealMovieRootPresenter(IAppealMovieRootModel model, AppealMovieRootView view)
    : RootPresenterBase<IAppealMovieRootModel, AppealMovieRootView>(model, view)
{
    public override void PostInitialize() => Begin().Forget();

    async Task Begin()
    {
        BackGroundController.Hide();
        var answer = await RepositoryClient.Get<RequestBase, AppealMovieRepository>(ApiName.AppealMovieData, new RequestBase());
        if (answer is null)
            return;
        model.InjectData(answer.result.movie_play_list);
        if (await view.LoadVideo(model.MovieDataList))
        {
            SoundManager.Instance.StopAllBgm();
            FooterController.SetCurrentBgmId("");
            SubscribeTriggers(view);
            if (!await ShowMovies())
                return;
        }
        await GotoNextScene();
    }

    /// <returns>False when the server could not be told; the player has read why.</returns>
    async Task<bool> ShowMovies()
    {
        AppealMovieDataModel[] movies = [.. model.MovieDataList.Where(view.IsLoaded)];
        foreach (AppealMovieDataModel movie in movies)
        {
            if (!LoadingController.IsShow())
                await ShowLoading(true);
            if (!await Report(movie.Id))
                return false;
            view.VideoPlay(movie);
            await Clock.Delay(200, view.Gone);
            await OpenScene(isHeader: false, isFooter: false);
            await view.End.WaitAsync(view.Gone);
            await (movie == movies[^1] ? ShowLoading(false) : FadeOut());
            view.VideoStop();
        }
        return true;
    }

    static async Task<bool> Report(params int[] ids)
    {
        var request = new AppealMoviePlayRequest { movie_play_id_list = ids };
        return await RepositoryClient.Get<AppealMoviePlayRequest, EmptyRepository>(ApiName.AppealMoviePlay, request) is not null;
    }

    protected override void SubscribeTriggers(Component view)
    {
        base.SubscribeTriggers(view);
        disposer.Add(
            this.view.OnClickPanel.Subscribe(_ =>
            {
                SoundManager.Instance.PlaySe("SE_2003");
                this.view.UpdateTrigger(true);
            })
        );
        disposer.Add(this.view.OnClickSkip.Subscribe(_ => AskToSkip().Forget()));
    }

    /// <summary>The movie goes on behind the question.</summary>
    Task AskToSkip()
    {
        SoundManager.Instance.PlaySe("SE_2003");
        disposer.Clear();
        Task asked = view.End;
        return CheckDialogPopup(view, "確認", "スキップしますか？", answer =>
        {
            SubscribeTriggers(view);
            // By now the next movie may play.
            if (answer.BtnId == 2 && asked == view.End)
                view.EndMovie();
        });
    }

    async Task GotoNextScene()
    {
        DisposerClear();
        int[] ids = [.. model.MovieDataList.Select(movie => movie.Id)];
        if (ids.Length > 0 && !await Report(ids))
            return;
        await PopupController.HideAll();
        await SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Home, null), null, true));
    }
}
