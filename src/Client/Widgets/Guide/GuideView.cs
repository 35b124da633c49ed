namespace VEM.Widgets;

/// <summary>
/// The guide of a screen, with a speech balloon. A tap on the balloon makes the guide speak. The voice stops when the guide is hidden or
/// the screen ends. A missing portrait or voice is skipped.
/// </summary>
[FromTemplate]
public sealed class GuideView : Component
{
    const int VoiceChannel = 0;

    readonly LatestOperation speech = new();
    Task speaking = Task.CompletedTask;
    Guide? guide;

    CharacterView chara = null!;
    BalloonView balloon = null!;

    /// <summary>Shows the guide, with the greeting in the balloon. The task ends when the portrait is shown.</summary>
    public Task Show(Guide who)
    {
        if (guide is null)
        {
            balloon.Initialize();
            balloon.OnClickVoice.Subscribe(_ => OnTap());
        }
        guide = who;
        balloon.UpdateCharaNameText(who.Name);
        Greet();
        return chara.UpdateChara(
            LoadCharacterSkeleton.GetCharacterSkeletonPath(who.CharaId, "_m0"),
            "face1",
            hasWeapon: false,
            transformed: false
        );
    }

    /// <summary>Shows or hides the guide together with the balloon.</summary>
    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void Say(string text) => balloon.UpdateBodyText(text);

    public void Greet() => Say(guide?.Greeting ?? "");

    /// <summary>Plays one of the voices for taps, chosen at random.</summary>
    public void Speak()
    {
        if (guide is not null)
            Speak(guide.TapVoices[Chance.Random.Next(guide.TapVoices.Count)]);
    }

    /// <summary>Plays a voice and shows its text. A voice that is still playing is replaced.</summary>
    /// <param name="number">The number of the voice, counted from 1.</param>
    public void Speak(int number)
    {
        if (guide is null)
            return;
        if (guide.Words.ElementAtOrDefault(number - 1) is { } words)
            Say(words);
        speaking = SoundManager.Instance.PlayVoiceAsync(guide.CharaId, guide.VoiceName(number), VoiceChannel, speech.Begin());
        speaking.Forget();
    }

    public void Silence()
    {
        // Stop the channel only while the guide is speaking: afterwards another character may use it.
        if (!speaking.IsCompleted)
            SoundManager.Existing?.StopVoice(VoiceChannel);
        speech.Cancel();
    }

    void OnTap()
    {
        GameUtility.PlaySe(Se.Select);
        Speak();
    }

    protected override void OnDisable() => Silence();

    protected override void OnDestroy() => Silence();
}
