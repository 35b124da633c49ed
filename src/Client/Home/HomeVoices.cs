namespace VEM.Home;

/// <summary>Lets the characters speak: one at a time, also when the player does nothing.</summary>
sealed class HomeVoices(HomePresenter home, HomeModel model, HomeView view) : ActionPart(home)
{
    const int Greeter = (int)HomePictureTypes.First;
    public const int Channel = 0;

    /// <summary>Seconds of silence after which somebody speaks up.</summary>
    const int Patience = 30;

    readonly LatestOrder voice = new();
    HomeLines? lines;
    SpokenLine? greeting;

    /// <summary>Cancelled when somebody else has spoken since the greeting.</summary>
    CancellationToken? greetingTurn;

    /// <summary>Loads the written form of what the characters say.</summary>
    public async Task LoadLines() => lines = await Load<HomeLines>(HomeLines.Path);

    /// <summary>Silences whoever speaks.</summary>
    public void Hush() => voice.Cancel();

    /// <summary>Silences whoever speaks, and makes room for another voice.</summary>
    /// <param name="slot">Whose face goes back to normal when the new voice is cut off.</param>
    /// <returns>Cancelled when the next one begins to speak, or with the screen.</returns>
    public CancellationToken Begin(int slot)
    {
        CancellationToken unwanted = voice.Begin(Alive);
        unwanted.Register(() =>
        {
            if (!view.Object.IsDestroyed)
                view.StopTalking(slot);
        });
        return unwanted;
    }

    /// <summary>Has a line ready; one that the player hears for the first time is entered into the picture book.</summary>
    public async Task<SpokenLine?> LoadLine(IReactionModel line)
    {
        if (!line.Unlock)
        {
            line.UpdateUnlockCondition(true);
            var request = new HomeUnlockVoiceRequestEntity { voice_id = line.Voice.GetUniqueId() };
            Tell(ApiName.HomeUnlockVoice, request).Forget();
        }
        string path = line.Voice.GetPath();
        return await Load<SoundClip>(path) is { } clip ? new SpokenLine(clip, lines?.WordsOf(path) ?? "") : null;
    }

    /// <summary>Speaks a line until it has been heard and read, or until somebody else speaks.</summary>
    public async Task Speak(int slot, SpokenLine line, CancellationToken unwanted)
    {
        view.Say(slot, line.Words);
        Task voice = SoundManager.Instance.PlayVoiceAsync(line.Voice, Channel, unwanted);
        if (!await Task.WhenAll(voice, Clock.Delay(line.ReadingTime, unwanted)).IsCanceled())
            view.StopTalking(slot);
        else if (voice.IsCanceled)
            SoundManager.Instance.StopVoice(Channel);
    }

    // The greeting ------------------------------------------------------------------------------------------------

    /// <summary>Chooses the first character's greeting and loads it.</summary>
    public async Task LoadStartVoice() => greeting = model.GetCharaGreeting(Greeter) is { } line ? await LoadLine(line) : null;

    /// <summary>Speaks the greeting, if one is loaded.</summary>
    public void PlayStartVoice()
    {
        if (greeting is null)
            return;
        greetingTurn = Begin(Greeter);
        Speak(Greeter, greeting, greetingTurn.Value).Forget();
    }

    /// <summary>Cuts the greeting short; other lines are spoken to their end.</summary>
    public void HushGreeting()
    {
        if (greetingTurn is { IsCancellationRequested: false })
            voice.Cancel();
    }

    // Left alone --------------------------------------------------------------------------------------------------

    /// <summary>Whenever the player has done nothing for a while somebody speaks up, unless the settings forbid it or the
    /// game is minimised.</summary>
    public async Task SpeakWhenLeftAlone()
    {
        int quiet = 0;
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(1), Alive);
            bool isAlone = TakesInput && !SoundManager.Instance.IsPlayVoice(Channel) && Application.State != ApplicationState.Paused;
            quiet = isAlone ? quiet + 1 : 0;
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
        CancellationToken unwanted = Begin(slot);
        if (model.GetCharaGreeting(slot) is not { } words || await LoadLine(words) is not { } line)
            return;
        view.UpdateFace(slot, words.Face);
        Speak(slot, line, unwanted).Forget();
    }
}
