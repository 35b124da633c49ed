namespace VEM.Story;

/// <summary>Shows the promotional movies that the server has for the player, one after the other, and then opens the home screen.</summary>
public sealed class AppealMovieRootPresenter(IAppealMovieRootModel model, AppealMovieRootView view)
    : RootPresenterBase<IAppealMovieRootModel, AppealMovieRootView>(model, view)
{
    bool isPlaying;

    protected override bool HasShell => false;

    protected override async Task Setup()
    {
        BackGroundController.Hide();
        model.InjectData((await Fetch<AppealMovieRepository>(ApiName.AppealMovieData)).result.movie_play_list);
        if (!await view.LoadVideo(model.MovieDataList))
            await GotoNextScene();
        ScreenMusic.Stop();
    }

    protected override void SubscribeTriggers()
    {
        // Use `Bind`, because showing the movies is one long action, during which `On` ignores taps.
        Bind(view.OnClickPanel.Where(_ => isPlaying), _ => ShowSkipButton());
        Bind(view.OnClickSkip.Where(_ => isPlaying), _ => AskToSkip().Forget());
    }

    protected override async Task Open()
    {
        AppealMovieDataModel[] movies = [.. model.MovieDataList.Where(view.IsLoaded)];
        foreach (AppealMovieDataModel movie in movies)
        {
            if (!LoadingController.IsCovering)
                await ShowLoading(isSimple: true);
            await Report(movie.Id);
            view.VideoPlay(movie);
            await Clock.Delay(200, Gone);
            await OpenScene(isHeader: false, isFooter: false);
            isPlaying = true;
            await view.End.WaitAsync(Gone);
            isPlaying = false;
            // Close the question whether to skip, if it is open: it was about the movie that has just ended.
            await PopupController.HideAll();
            await (movie == movies[^1] ? ShowLoading(isSimple: false) : FadeOut());
            view.VideoStop();
        }
        // Start the music of the home screen now, so that it isn't silent while that screen is loading.
        ScreenMusic.PlayHome().Forget();
        await GotoNextScene();
    }

    Task Report(params int[] ids) => Fetch(ApiName.AppealMoviePlay, new AppealMoviePlayRequest { movie_play_id_list = ids });

    void ShowSkipButton()
    {
        PlaySe(Se.Select);
        view.UpdateTrigger(true);
    }

    /// <summary>Asks whether to skip the movie, which continues meanwhile.</summary>
    async Task AskToSkip()
    {
        if (PopupController.GetPopupLength() > 0)
            return;
        PlaySe(Se.Select);
        if (await CheckDialogPopup("確認", "スキップしますか？") && isPlaying)
            view.EndMovie();
    }

    async Task GotoNextScene()
    {
        int[] ids = [.. model.MovieDataList.Select(movie => movie.Id)];
        if (ids.Length > 0)
            await Report(ids);
        await LeaveFor(Presenter.Home, comesBack: false, isSimple: false);
    }
}
