using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Missions;

/// <summary>
/// The login bonuses of the day, which the game shows when it starts: on one board after the other, today is stamped and the reward is
/// shown. The promotional movies follow.
/// </summary>
public sealed class LoginBonusTopPresenter(ILoginBonusTopModel model, LoginBonusTopView view)
    : PresenterBase<ILoginBonusTopModel, LoginBonusTopView>(model, view)
{
    const int VoiceChannel = 0;

    /// <summary>How long the stamp is shown before the reward, in seconds. A tap ends it earlier.</summary>
    const float WaitTime = 1;

    /// <summary>How long the board of a countdown ignores taps, in seconds.</summary>
    const float CountdownTime = 1;

    readonly LatestOperation voice = new();
    readonly EarlyTapGuard guard = new();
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
        // Use `Bind`, because showing the boards is one long action, during which `On` ignores taps.
        Bind(view.SkipButton.OnClick.Where(_ => takesTaps), _ => Note(ref isSkip, Se.Decide));
        Bind(view.TapPanel.OnClick.Where(_ => takesTaps && guard.CanHaveRead), _ => Note(ref isTap, Se.Select));
    }

    static void Note(ref bool touch, string sound)
    {
        PlaySe(sound);
        touch = true;
    }

    protected override async Task Open()
    {
        // The screen is still black if the player comes from a story.
        if (FadeManager.Instance.IsFade)
            FadeManager.Instance.FadeIn(fadeTime, FadeColor.black);
        foreach (LoginBonusDataModel bonus in model.DataModels)
            await UpdateLoginBonus(bonus);
        await GotoNextScene();
    }

    /// <summary>Saves the tutorial's progress, if this is a new player's first login bonus.</summary>
    /// <returns>False if the progress couldn't be saved.</returns>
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
            // The board's character speaks now. Taps that were meant for the reward mustn't turn the board away.
            guard.Begin();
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

    /// <summary>Waits for a tap, but only for a limited time.</summary>
    /// <returns>False if the player skips the login bonus.</returns>
    async Task<bool> TapWait(float seconds)
    {
        isTap = false;
        for (float time = 0; !isTap && !isSkip && time < seconds; time += Clock.Delta)
            await Clock.NextFrame(Gone);
        return !isSkip;
    }

    /// <summary>Ignores taps for a moment, so that the player sees the countdown.</summary>
    async Task Hold()
    {
        view.UpdatePanelInteractable(false);
        await Clock.DelayReal(TimeSpan.FromSeconds(CountdownTime), Gone);
        view.UpdatePanelInteractable(true);
    }

    /// <summary>Plays the voice of the board's character. A voice that is still playing is stopped.</summary>
    async Task PlayVoice(LoginBonusDataModel bonus)
    {
        CancellationToken stop = voice.Begin(Gone);
        if (bonus.VoiceId.Length == 0 || bonus.Chara.GetReaction() is not { } line)
            return;
        using IDisposableAsset<SoundClip>? clip = await AssetWrapper<SoundClip>.Load(line.Voice.GetPath(), stop);
        if (clip is not null && !stop.IsCancellationRequested)
            await SoundManager.Instance.PlayVoiceAsync(clip.Value, VoiceChannel, stop);
    }

    Task GotoNextScene() => LeaveFor(Presenter.AppealMovie, comesBack: false, isSimple: false);
}
