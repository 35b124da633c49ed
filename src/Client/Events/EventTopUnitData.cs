namespace VEM.Events;

/// <summary>The character on an event's main screen, or beside the shelf with its trophies.</summary>
public sealed class EventTopUnitData(EventTopUnitEntity entity)
    : EventSpeaker(entity.unit_illust_id, entity.play_voice_list, entity.voice_list)
{
    /// <summary>The distance from the usual position.</summary>
    public Vector2 Position => new(entity.x_coordinate, entity.y_coordinate);
    public float Scale => entity.scale / 100f;
    public bool HasWeapon { get; init; } = true;

    public Task Show(CharacterView view)
    {
        bool isTransformed = entity.unit_view_type > 1;
        var picture = new PictureModel();
        picture.SetId(entity.unit_illust_id).SetTransformed(isTransformed);
        return view.UpdateEventChara(picture.GetCharaPath(), UsualFace, HasWeapon, isTransformed, isCard: false);
    }
}
