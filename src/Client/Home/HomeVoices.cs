namespace VEM.Home;

/// <summary>
/// The voices of the characters. Only one speaks at a time. If it is quiet for a while, a character begins to speak without a tap.
/// </summary>
sealed class HomeVoices(HomePresenter home, HomeModel model, HomeView view) : ActionPart(home)
{
    const int Greeter = (int)HomePictureTypes.First;
    public const int Channel = 0;

    /// <summary>The seconds of silence after which a character speaks without a tap.</summary>
    const int IdleDelay = 30;

    readonly LatestOperation voice = new();
    HomeLines? lines;
    SpokenLine? greeting;

    /// <summary>The token of the greeting. It is cancelled as soon as another line begins.</summary>
    CancellationToken? greetingTurn;

    /// <summary>Loads the texts of the characters' voice lines.</summary>
    public async Task LoadLines() => lines = await Load<HomeLines>(HomeLines.Path);

    /// <summary>Stops the current voice.</summary>
    public void Hush() => voice.Cancel();

    /// <summary>Stops the current voice, and reserves the channel for a new one.</summary>
    /// <param name="slot">The slot of the character who speaks now. Her face returns to normal if the new voice is interrupted.</param>
    /// <returns>A token that is cancelled when the next voice begins, or when the player leaves the screen.</returns>
    public CancellationToken Begin(int slot)
    {
        CancellationToken unwanted = voice.Begin(Gone);
        unwanted.Register(() =>
        {
            if (!view.Object.IsDestroyed)
                view.StopTalking(slot);
        });
        return unwanted;
    }

    /// <summary>Loads a voice line. If the player hears it for the first time, it is unlocked in the picture book.</summary>
    public async Task<SpokenLine?> LoadLine(IReactionModel line)
    {
        if (!line.Unlock)
        {
            line.UpdateUnlockCondition(true);
            var request = new HomeUnlockVoiceRequestEntity { voice_id = line.Voice.GetUniqueId() };
            NotifyServer(ApiName.HomeUnlockVoice, request).Forget();
        }
        string path = line.Voice.GetPath();
        return await Load<SoundClip>(path) is { } clip ? new SpokenLine(clip, lines?.WordsOf(path) ?? "") : null;
    }

    /// <summary>
    /// Plays a voice line and shows its text, until the voice has ended and there was time to read, or until another line begins.
    /// </summary>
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

    /// <summary>Stops the greeting if it is still the latest line. Other lines are played to their end.</summary>
    public void HushGreeting()
    {
        if (greetingTurn is { IsCancellationRequested: false })
            voice.Cancel();
    }

    // Speaking without a tap --------------------------------------------------------------------------------------

    /// <summary>
    /// Lets a character speak whenever it has been quiet for a while, unless the settings forbid it or the game is minimised.
    /// </summary>
    public async Task SpeakWhenLeftAlone()
    {
        int quiet = 0;
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(1), Gone);
            bool isAlone = TakesInput && !SoundManager.Instance.IsPlayVoice(Channel) && Application.State != ApplicationState.Paused;
            quiet = isAlone ? quiet + 1 : 0;
            if (quiet < IdleDelay)
                continue;
            quiet = 0;
            if (PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_WaitVoice) == 0)
                Run(SpeakUp);
        }
    }

    async Task SpeakUp()
    {
        List<int> seen = model.GetActiveCharaIndices();
        int slot = seen[Chance.Random.Next(seen.Count)];
        CancellationToken unwanted = Begin(slot);
        if (model.GetCharaGreeting(slot) is not { } words || await LoadLine(words) is not { } line)
            return;
        view.UpdateFace(slot, words.Face);
        Speak(slot, line, unwanted).Forget();
    }
}
