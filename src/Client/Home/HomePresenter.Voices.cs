namespace VEM.Home;

// The greeting, and the story that the server wants told first.
public sealed partial class HomePresenter
{
    const int Greeter = (int)HomePictureTypes.First;

    /// <summary>Silences whoever speaks, and makes room for another voice.</summary>
    /// <param name="slot">Whose face goes back to normal when the new voice is cut off.</param>
    /// <returns>Cancelled when the next one begins to speak, or with the screen.</returns>
    CancellationToken TakeVoice(int slot)
    {
        ref CancellationTokenSourceContainer? container = ref ctsContainers[(int)HomeTokenList.OnPlayingVoice];
        container?.Cancel();
        container = new CancellationTokenSourceContainer(() => view.ResetFace(slot));
        return container.Cts!.Token;
    }

    async Task<SoundClip?> LoadStartVoice() => await Task.FromResult<SoundClip?>(null);

    /// <summary>Lets the first character greet the player; the screen answers from now on.</summary>
    void PlayStartVoice(SoundClip? voice) => SubscribeTriggers(view);

    Task PlayAdventure(FirstPlayScenarioEntity scenario) => Task.CompletedTask;
}
