namespace VEM.Home;

// Who speaks: the greeting, and the story that the server wants told before the screen opens.
public sealed partial class HomePresenter
{
    const int Greeter = (int)HomePictureTypes.First;
    const int VoiceChannel = 0;

    HomeLines? lines;

    async Task LoadLines()
    {
        IDisposableAsset<HomeLines>? table = await AssetWrapper<HomeLines>.Load(HomeLines.Path, view.Gone);
        lines = table?.Value;
        diposableActions.Add(() => table?.Dispose());
    }

    /// <summary>Silences whoever speaks, and makes room for another voice.</summary>
    /// <param name="slot">Whose face goes back to normal when the new voice is cut off.</param>
    /// <returns>Cancelled when the next one begins to speak, or with the screen.</returns>
    CancellationToken TakeVoice(int slot)
    {
        ref CancellationTokenSourceContainer? speaker = ref ctsContainers[(int)HomeTokenList.OnPlayingVoice];
        speaker?.Cancel();
        speaker = new CancellationTokenSourceContainer(() => view.StopTalking(slot));
        return speaker.Cts!.Token;
    }

    /// <summary>Enters a line that the player hears for the first time into the picture book.</summary>
    static async Task Unlock(IReactionModel line)
    {
        if (line.Unlock)
            return;
        line.UpdateUnlockCondition(true);
        await RepositoryClient.Get<HomeUnlockVoiceRequestEntity, HomeUnlockVoiceRepository>(
            ApiName.HomeUnlockVoice,
            new HomeUnlockVoiceRequestEntity { voice_id = line.Voice.GetUniqueId() }
        );
    }

    async Task<SpokenLine?> LoadLine(IReactionModel line, CancellationToken unwanted)
    {
        string path = line.Voice.GetPath();
        if (await AssetWrapper<SoundClip>.Load(path, unwanted) is not { } clip)
            return null;
        if (disposed)
            clip.Dispose();
        else
            loadSoundAssetPath.Add(path);
        return unwanted.IsCancellationRequested ? null : new SpokenLine(clip.Value, lines?.WordsOf(path) ?? "");
    }

    /// <summary>Speaks a line to its end, or until somebody else speaks.</summary>
    async Task Speak(int slot, SpokenLine line, CancellationToken unwanted)
    {
        view.Say(slot, line.Words);
        if (await SoundManager.Instance.PlayVoiceAsync(line.Voice, VoiceChannel, unwanted).IsCanceled())
            SoundManager.Instance.StopVoice(VoiceChannel);
        else
            view.StopTalking(slot);
    }

    // The greeting ------------------------------------------------------------------------------------------------

    /// <summary>Chooses the first character's greeting, and has it ready.</summary>
    async Task<SpokenLine?> LoadStartVoice()
    {
        CancellationToken unwanted = TakeVoice(Greeter);
        if (model.GetCharaGreeting(Greeter) is not { } greeting)
            return null;
        await Unlock(greeting);
        return await LoadLine(greeting, unwanted);
    }

    /// <summary>Lets the first character greet the player; the screen answers from now on.</summary>
    void PlayStartVoice(SpokenLine? greeting)
    {
        SubscribeTriggers(view);
        CancellationToken unwanted = TakeVoice(Greeter);
        if (greeting is not null)
            Speak(Greeter, greeting, unwanted).Forget();
    }

    // The story ---------------------------------------------------------------------------------------------------

    /// <summary>Tells the story that waits for the player, if there is one.</summary>
    async Task PlayAdventure(FirstPlayScenarioEntity scenario)
    {
        if (string.IsNullOrEmpty(scenario.adv_file_name))
            return;
        view.UpdateJukeboxEffect(false);
        disposer.Clear();
        await Task.WhenAll(HeaderController.Hide(), FooterController.Hide(), view.HideUI(), view.HideChara());
        Observable<bool> end = await AdventureController.PlayAdv(scenario.adv_file_name, scenario.adv_label_name, true);
        await end.FirstAsync(view.Gone);
        await ShowLoading(false);
        // Whatever becomes of it, the player goes on: who could not be told has read so.
        await RepositoryClient.Get<StorySaveDataRequest, StorySaveDataRepository>(
            ApiName.StoryDataSave,
            new StorySaveDataRequest(scenario.adv_id, AdventureController.IsSkip, AdventureController.IsFast, true)
        );
        model.SetScreenPosition(HomeScreenPosition.Center);
        await Task.WhenAll(view.ShowUI(), view.ShowChara());
    }
}
