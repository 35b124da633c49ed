namespace VEM.Events;

/// <summary>Plays the lines of a character or a boss on an event's main screen, with the faces that belong to them.</summary>
public class EventSpeaker(int illustId, EventVoiceFileDataEntity[]? transLines, EventVoiceFileDataEntity[]? tapLines)
{
    public const string UsualFace = "face1";

    readonly LatestOperation speech = new();

    public Task PlayTransVoice(CharacterView view) => Say(view, transLines);

    public Task PlayTapVoice(CharacterView view) => Say(view, tapLines);

    /// <summary>Says one of the lines, chosen at random. If another line interrupts it, the face of that line stays.</summary>
    async Task Say(CharacterView view, EventVoiceFileDataEntity[]? lines)
    {
        if (lines is not { Length: > 0 })
            return;
        CancellationToken cut = speech.Begin(view.Gone);
        EventVoiceFileDataEntity line = lines[Chance.Random.Next(lines.Length)];
        if (line.expression_id >= 0)
            view.UpdateFace($"face{line.expression_id}");
        if (!await SoundManager.Instance.PlayVoiceAsync(illustId, line.voice_file_id, channel: 0, cut).IsCanceled())
            view.UpdateFace(UsualFace);
    }
}
