namespace VEM.Home;

/// <summary>
/// The activity reports: a character steps forward, says a line, and gives the player the rewards that the other characters have earned.
/// </summary>
sealed class HomeReports(HomePresenter home, HomeModel model, HomeView view, HomeVoices voices) : ActionPart(home)
{
    const int Reporter = (int)HomePictureTypes.Unique;

    public async Task HandOver()
    {
        model.SetReportStack(false);
        await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
        await view.HideChara();
        await view.HideUI();
        view.ChangeReportLayout();
        await view.ShowChara();
        await SayReportLine(Chance.Random.Next(1, 4));
        await Clock.Delay(TimeSpan.FromSeconds(2), Gone);
        bool isAnotherWaiting = await CreateReportPopup();
        await StepBack(isAnotherWaiting);
    }

    /// <param name="line">The number of the line, from 1 to 3.</param>
    async Task SayReportLine(int line)
    {
        CancellationToken unwanted = voices.Begin(Reporter);
        if (await Load<SoundClip>($"Assets/AssetBundles/Sound/Voice/1090001/vo_h1090001_{line:0000}.ogg") is { } clip)
            SoundManager.Instance.PlayVoiceAsync(clip, HomeVoices.Channel, unwanted).Forget();
        view.UpdateReportSerif(line);
        view.UpdateActiveReportSerifWindow(true);
    }

    /// <summary>Fetches the report, and shows it until the player closes it.</summary>
    /// <returns>Whether another report is waiting.</returns>
    async Task<bool> CreateReportPopup()
    {
        if (await TryFetch<HomeReportRepository>(ApiName.HomeReport) is not { } answer)
            return false;
        var report = new PopupReportModel(PopupLayer.First, autoHide: true);
        report.InjectData(answer.result);
        await Ask<PopupReportPresenter>(report);
        await home.CountPresents();
        model.SetReportId(answer.result.report_info.home_report_id);
        return answer.result.report_info.is_stack == 1;
    }

    /// <summary>Moves the reporter back to the other characters, and shows the screen's buttons again.</summary>
    async Task StepBack(bool isAnotherWaiting)
    {
        view.UpdateActiveReportSerifWindow(false);
        await view.HideChara();
        model.SetReportStack(isAnotherWaiting);
        view.UpdateReportIcon(model.GetReportIconPath()).Forget();
        HeaderController.Refresh();
        await Task.WhenAll(HeaderController.Show(HeaderType.First, forced: false), FooterController.Show(false));
        view.ChangeDefaultLayout();
        await view.ShowChara();
        await view.ShowUI();
    }
}
