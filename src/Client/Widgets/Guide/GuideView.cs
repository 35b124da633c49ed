namespace VEM.Widgets;

/// <summary>
/// A screen's guide with her balloon. She answers a tap on the balloon by herself, and falls silent when she is hidden or the
/// screen ends. A portrait or a voice that is missing holds nothing up.
/// </summary>
[FromTemplate]
public sealed class GuideView : Component
{
    const int VoiceChannel = 0;

    readonly LatestOrder speech = new();
    Task speaking = Task.CompletedTask;
    Guide? guide;

    CharacterView chara = null!;
    BalloonView balloon = null!;

    /// <summary>Lets her take her place with her greeting in the balloon; the task ends when she stands.</summary>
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

    /// <summary>Shows or hides her together with the balloon.</summary>
    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void Say(string text) => balloon.UpdateBodyText(text);

    public void Greet() => Say(guide?.Greeting ?? "");

    /// <summary>Speaks any of the voices that a tap may bring.</summary>
    public void Speak()
    {
        if (guide is not null)
            Speak(guide.TapVoices[Random.Shared.Next(guide.TapVoices.Count)]);
    }

    /// <summary>Speaks a voice in the place of the one before.</summary>
    /// <param name="number">Counted from 1.</param>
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
        // Only while she speaks: afterwards the channel may be somebody else's.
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
