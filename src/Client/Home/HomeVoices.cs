namespace VEM.Home;

// Who speaks: the greeting, a word to a player who does nothing, and the story that the server wants told before the screen opens.
public sealed partial class HomePresenter
{
    const int Greeter = (int)HomePictureTypes.First;
    const int VoiceChannel = 0;

    /// <summary>The silence that they bear, in seconds.</summary>
    const int Patience = 30;

    readonly LatestOrder voice = new();
    HomeLines? lines;
    SpokenLine? greeting;

    /// <summary>Cancelled when somebody else has spoken since the greeting.</summary>
    CancellationToken? greetingTurn;

    async Task LoadLines() => lines = await Load<HomeLines>(HomeLines.Path);

    /// <summary>Silences whoever speaks, and makes room for another voice.</summary>
    /// <param name="slot">Whose face goes back to normal when the new voice is cut off.</param>
    /// <returns>Cancelled when the next one begins to speak, or with the screen.</returns>
    CancellationToken TakeVoice(int slot)
    {
        CancellationToken unwanted = voice.Begin(Alive);
        unwanted.Register(() =>
        {
            if (!disposed)
                view.StopTalking(slot);
        });
        return unwanted;
    }

    /// <summary>Has a line ready; one that the player hears for the first time is entered into the picture book.</summary>
    async Task<SpokenLine?> LoadLine(IReactionModel line)
    {
        if (!line.Unlock)
        {
            line.UpdateUnlockCondition(true);
            var request = new HomeUnlockVoiceRequestEntity { voice_id = line.Voice.GetUniqueId() };
            await TryFetch(ApiName.HomeUnlockVoice, request);
        }
        string path = line.Voice.GetPath();
        return await Load<SoundClip>(path) is { } clip ? new SpokenLine(clip, lines?.WordsOf(path) ?? "") : null;
    }

    /// <summary>Speaks a line until it has been heard and read, or until somebody else speaks.</summary>
    async Task Speak(int slot, SpokenLine line, CancellationToken unwanted)
    {
        view.Say(slot, line.Words);
        Task voice = SoundManager.Instance.PlayVoiceAsync(line.Voice, VoiceChannel, unwanted);
        if (!await Task.WhenAll(voice, Clock.Delay(line.ReadingTime, unwanted)).IsCanceled())
            view.StopTalking(slot);
        else if (voice.IsCanceled)
            SoundManager.Instance.StopVoice(VoiceChannel);
    }

    // The greeting ------------------------------------------------------------------------------------------------

    /// <summary>Chooses the first character's greeting, and has it ready.</summary>
    async Task<SpokenLine?> LoadStartVoice() => model.GetCharaGreeting(Greeter) is { } line ? await LoadLine(line) : null;

    void PlayStartVoice()
    {
        if (greeting is null)
            return;
        greetingTurn = TakeVoice(Greeter);
        Speak(Greeter, greeting, greetingTurn.Value).Forget();
    }

    void HushGreeting()
    {
        if (greetingTurn is { IsCancellationRequested: false })
            voice.Cancel();
    }

    // Left alone --------------------------------------------------------------------------------------------------

    /// <summary>Whenever the player has done nothing for a while somebody speaks up, unless the settings forbid it.</summary>
    async Task SpeakWhenLeftAlone()
    {
        int quiet = 0;
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(1), Alive);
            quiet = TakesInput && !SoundManager.Instance.IsPlayVoice(VoiceChannel) ? quiet + 1 : 0;
            if (quiet < Patience)
                continue;
            quiet = 0;
            if (PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_WaitVoice) == 0)
                Run(SpeakUp);
        }
    }

    async Task SpeakUp()
    {
        List<int> seen = model.GetActiveCharaIndices();
        int slot = seen[Random.Shared.Next(seen.Count)];
        CancellationToken unwanted = TakeVoice(slot);
        if (model.GetCharaGreeting(slot) is not { } words || await LoadLine(words) is not { } line)
            return;
        view.UpdateFace(slot, words.Face);
        Speak(slot, line, unwanted).Forget();
    }

    // The story ---------------------------------------------------------------------------------------------------

    /// <summary>Tells the story that waits for the player, if there is one.</summary>
    async Task PlayAdventure(FirstScenarioData scenario)
    {
        if (scenario.IsEmpty)
            return;
        view.UpdateJukeboxEffect(false);
        await Task.WhenAll(view.HideUI(), view.HideChara());
        await PlayScenario(scenario);
        model.SetScreenPosition(HomeScreenPosition.Center);
        await Task.WhenAll(view.ShowUI(), view.ShowChara());
    }
}
