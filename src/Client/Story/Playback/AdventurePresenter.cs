using VEM.Novel;

namespace VEM.Story;

/// <summary>Plays one scenario, from its download to its end, and handles the buttons meanwhile.</summary>
public sealed class AdventurePresenter(AdventureView view) : ActionPresenter
{
    /// <summary>The time after which the scenario can continue without the player, in seconds.</summary>
    const float AnswerDelay = 1;

    bool isSkipped;

    ScenarioEngine Engine => view.AdvEngine;

    /// <summary>False, because the caller removes the overlay and the fade.</summary>
    private protected override bool OwnsCover => false;

    public async Task<ScenarioEnd> Play(string chapterKey, string label, bool loadVoice)
    {
        view.Connect();
        Engine.Player.Waiting += Confirm;
        try
        {
            if (!await Begin(chapterKey, label, loadVoice))
                return default;
            SubscribeTriggers();
            await Clock.Until(() => !Engine.Player.IsPlaying || HttpClient.IsRestarting, Gone);
            Engine.Sounds.StopMusic(fadeTime);
            await FadeOut();
            return new ScenarioEnd(isSkipped, Engine.Config.IsSkip);
        }
        finally
        {
            Engine.Player.Waiting -= Confirm;
            view.Hide();
        }
    }

    async Task<bool> Begin(string chapterKey, string label, bool loadVoice)
    {
        SoundManager.Instance.StopAllSe();
        Engine.Config.HasVoices = loadVoice;
        SettingAdv();
        Task covered = LoadingController.IsCovering ? Task.CompletedTask : ShowLoading(isSimple: true);
        foreach (string error in await Engine.Load(chapterKey, AdventureView.Commands(), Gone))
            VEMDebug.LogError(error);
        await covered;
        if (!FadeManager.Instance.IsFade || FadeManager.Instance.IsFading)
            await FadeOut();
        ScreenMusic.Stop();
        await HideLoading();
        StopIfOver();
        if (!Engine.JumpScenario(label))
        {
            VEMDebug.LogError(label is "" ? "シナリオラベルが空です" : $"{label}はまだロードされていないか、存在しないシナリオです");
            return false;
        }
        view.Show();
        // Wait for the first pictures. Until then, only the buttons would be visible.
        await Clock.Until(() => Engine.Player is { Current: not null } or { IsPlaying: false } || HttpClient.IsRestarting, Gone);
        FadeManager.Instance.FadeIn(fadeTime, FadeColor.black);
        return true;
    }

    void SubscribeTriggers()
    {
        On(view.autoButton.OnClick, () => Engine.Config.IsAuto = view.autoButton.Toggle(), Se.Select);
        On(view.speedButton.OnClick, () => Engine.Config.IsSkip = view.speedButton.Toggle(), Se.Select);
        On(view.menuButton.OnClick, () => view.ShowMenuButtons(!view.menuButton.IsOn), Se.Select);
        On(view.skipButton.OnClick, Skip, Se.Decide);
        On(view.configButton.OnClick, OpenSettingPopup, Se.Decide);
        On(view.hideButton.OnClick, () => Engine.IsWindowHidden = true, Se.Select);
        On(view.backlogButton.OnClick, Engine.Backlog.Open);
        if (GameManager.Existing?.AndroidController is { } device)
            On(device.OnClickBackKey, Back);
    }

    /// <summary>Ends the scenario, and notes that the player has skipped it.</summary>
    void Skip()
    {
        isSkipped |= Engine.Player.IsPlaying;
        Engine.Player.End();
    }

    void Back()
    {
        if (Engine.Backlog.IsOpen)
            Engine.Backlog.Close();
        else if (Engine.IsWindowHidden)
            Engine.IsWindowHidden = false;
        else
            view.ShowMenuButtons(!view.menuButton.IsOn);
    }

    async Task OpenSettingPopup()
    {
        Engine.IsSuspended = true;
        await Attempt(() => AttendSettings(PopupConfigPresenterType.Adv, [SoundManager.Instance.CurrentBgmChannel]));
        SettingAdv();
        Engine.IsSuspended = false;
    }

    void SettingAdv()
    {
        Engine.Config.AutoWaitsForVoice = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_AutoModePattern) == 0;
        Engine.Config.PageEndsVoice = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_AutoText) == 0;
        Engine.Config.AutoSpeed = PopupConfigUtility.GetConfigNomalizeValue(SaveManager.Key.Config_AutoSpeed);
        Engine.Config.MessageSpeed = PopupConfigUtility.GetConfigNomalizeValue(SaveManager.Key.Config_TextSpeed);
        Engine.Config.WindowTransparency = 1 - PopupConfigUtility.GetConfigNomalizeValue(SaveManager.Key.Config_WindowAlpha);
    }

    /// <summary>
    /// Continues after a while if the player does nothing. In fast mode, texts and movies are ended too, but a choice between several
    /// answers is always left to the player.
    /// </summary>
    void Confirm(ScenarioCommand command)
    {
        ScenarioConfig config = Engine.Config;
        SoundManager.Instance.BgvVolumeAdjust(Engine.Sounds.IsPlayingVoice);
        if (Engine.Player.Waited < AnswerDelay)
            return;
        if (command.Kind is WaitKind.Input or WaitKind.Message || (config.IsSkip && command.Kind is WaitKind.Movie or WaitKind.Text))
            Engine.HasInput = true;
        else if (command.Kind is WaitKind.Choice && (config.IsSkip || config.IsAuto) && Engine.Choices.Offered.Count == 1)
            Engine.Choices.Select(0);
    }
}
