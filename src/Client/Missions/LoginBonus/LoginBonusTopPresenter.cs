using static VEM.Title.ITutorialManageModel;

namespace VEM.Missions;

/// <summary>
/// The day's login bonuses, which every start of the game passes: one board after the other gets its stamp and gives its reward.
/// From here the way leads on to the promotional movies.
/// </summary>
public sealed class LoginBonusTopPresenter(ILoginBonusTopModel model, LoginBonusTopView view)
    : PresenterBase<ILoginBonusTopModel, LoginBonusTopView>(model, view)
{
    const int VoiceChannel = 0;

    /// <summary>How long the first wait of a bonus lasts without a tap, in seconds.</summary>
    const float WaitTime = 1;

    /// <summary>For how long a countdown lets nobody tap it away, in seconds.</summary>
    const float CountdownTime = 1;

    readonly LatestOrder voice = new();
    bool takesTaps;
    bool isTap;
    bool isSkip;

    protected override bool HasShell => false;

    protected override async Task Setup()
    {
        var answer = await Fetch<LoginBonusListRepository>(ApiName.LoginBonusList);
        if (!await CompleteTutorial())
            Abandon();
        if (RepositoryClient.Envelope is { } common)
            GameManager.Instance.SetPlayformType((PlatformType)common.pfm_data.pfm_type);
        if (answer.result.login_bonus_list.Length == 0)
            await GotoNextScene();
        model.InjectData(answer);
        view.Initialize();
        await SoundManager.Instance.PlayHomeBgm(answer.result.bgm_id, "", 0);
        FooterController.SetCurrentBgmId(answer.result.bgm_id);
    }

    protected override void SubscribeTriggers()
    {
        // Showing the boards is the screen's one action; these touches steer it.
        Bind(view.SkipButton.OnClick.Where(_ => takesTaps), _ => Note(ref isSkip, Se.Decide));
        Bind(view.TapPanel.OnClick.Where(_ => takesTaps), _ => Note(ref isTap, Se.Select));
    }

    static void Note(ref bool touch, string sound)
    {
        PlaySe(sound);
        touch = true;
    }

    protected override async Task Open()
    {
        // A story may have led here.
        if (FadeManager.Instance.IsFade)
            FadeManager.Instance.FadeIn(fadeTime, FadeColor.black);
        foreach (LoginBonusDataModel bonus in model.DataModels)
            await UpdateLoginBonus(bonus);
        await GotoNextScene();
    }

    /// <summary>A new player's first login bonus is a step of the tutorial.</summary>
    /// <returns>False when it could not be saved.</returns>
    static Task<bool> CompleteTutorial()
    {
        TutorialManager tutorial = GameManager.Instance.TutorialManager;
        return tutorial.GetCurrentProgress() is (int)Progress.Gacha or (int)Progress.HScene
            ? tutorial.UpdateProgress((int)Progress.LoginBonus)
            : Task.FromResult(true);
    }

    /// <summary>Shows one bonus from its board's entrance to its exit.</summary>
    async Task UpdateLoginBonus(LoginBonusDataModel bonus)
    {
        bool isCountdown = bonus.LoginBonusType == LoginBonusType.Countdown;
        await view.ChangeView(bonus);
        await view.WipeIn();
        await HideLoading();
        (isSkip, takesTaps) = (false, true);
        view.GetMarkAnimPlay(bonus);
        PlaySe(Se.Stamp);
        view.UpdateSkipButtonEnable(!isCountdown);
        if (await TapWait(WaitTime))
        {
            view.UpdateSkipButtonEnable(true);
            PlayVoice(bonus).Forget();
            await view.GetAnimPlay(bonus.RewardListModel);
            view.UpdateCharaText(bonus);
            if (bonus.GoesOnAfter(DateTimeOffset.FromUnixTimeSeconds(RepositoryClient.Envelope?.server_time ?? 0)))
                view.GetNextAnimPlay(bonus);
            if (isCountdown)
                await Hold();
            await TapWait(float.PositiveInfinity);
        }
        takesTaps = false;
        await view.WipeOut();
        if (isSkip)
            SoundManager.Instance.StopVoice(VoiceChannel);
    }

    /// <summary>Waits for a tap or the end of the time.</summary>
    /// <returns>False when the player skips the bonus.</returns>
    async Task<bool> TapWait(float seconds)
    {
        isTap = false;
        for (float time = 0; !isTap && !isSkip && time < seconds; time += Clock.Delta)
            await Clock.NextFrame(Alive);
        return !isSkip;
    }

    /// <summary>Lets the player look at a countdown before a tap leaves it.</summary>
    async Task Hold()
    {
        view.UpdatePanelInteractable(false);
        await Clock.DelayReal(TimeSpan.FromSeconds(CountdownTime), Alive);
        view.UpdatePanelInteractable(true);
    }

    /// <summary>Lets the character speak; a line that still sounds ends with the next one.</summary>
    async Task PlayVoice(LoginBonusDataModel bonus)
    {
        CancellationToken stop = voice.Begin(Alive);
        if (bonus.VoiceId.Length == 0 || bonus.Chara.GetReaction() is not { } line)
            return;
        using IDisposableAsset<SoundClip>? clip = await AssetWrapper<SoundClip>.Load(line.Voice.GetPath(), stop);
        if (clip is not null && !stop.IsCancellationRequested)
            await SoundManager.Instance.PlayVoiceAsync(clip.Value, VoiceChannel, stop);
    }

    Task GotoNextScene() => ChangeScene(new PresenterModel(Presenter.AppealMovie, null), history: null, isSimple: false);
}
