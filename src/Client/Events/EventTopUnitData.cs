namespace VEM.Events;

/// <summary>The character who stands on an event's top or beside a trophy shelf, and what she says.</summary>
public sealed class EventTopUnitData(EventTopUnitEntity entity)
{
    public const string UsualFace = "face1";

    readonly LatestOrder speech = new();

    public Task Show(CharacterView view)
    {
        bool isTransformed = entity.unit_view_type > 1;
        using var picture = new PictureModel();
        picture.SetId(entity.unit_illust_id).SetTransformed(isTransformed);
        return view.UpdateEventChara(picture.GetCharaPath(), UsualFace, hasWeapon: true, isTransformed, isCard: false);
    }

    public Task PlayTransVoice(CharacterView view) => Say(view, entity.play_voice_list);

    public Task PlayTapVoice(CharacterView view) => Say(view, entity.voice_list);

    /// <summary>A line that is cut short leaves her face to the one that follows.</summary>
    async Task Say(CharacterView view, EventVoiceFileDataEntity[] lines)
    {
        if (lines.Length == 0)
            return;
        CancellationToken cut = speech.Begin(view.Gone);
        EventVoiceFileDataEntity line = lines[Random.Shared.Next(lines.Length)];
        if (line.expression_id >= 0)
            view.UpdateFace($"face{line.expression_id}");
        if (!await SoundManager.Instance.PlayVoiceAsync(entity.unit_illust_id, line.voice_file_id, channel: 0, cut).IsCanceled())
            view.UpdateFace(UsualFace);
    }
}
