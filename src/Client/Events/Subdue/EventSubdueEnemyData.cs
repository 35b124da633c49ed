namespace VEM.Events;

/// <summary>A boss as a top shows it, with its voices.</summary>
public sealed class EventSubdueEnemyData(EventEnemyDataEntity entity)
    : EventSpeaker(entity.unit_illust_id, entity.play_voice_list, entity.voice_list)
{
    public int UnitIllustId => entity.unit_illust_id;
    public int AttrType => entity.attr_type;
    public string CharacterName => entity.character_name;
    public int Hp => entity.hp;
    public int MaxHp => entity.max_hp;
    public Vector2 Position => new(entity.x_coordinate, entity.y_coordinate);
    public float Scale => entity.scale / 100f;
}
