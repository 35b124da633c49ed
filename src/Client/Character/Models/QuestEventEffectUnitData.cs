namespace VEM.Character;

/// <summary>A character or sister with a bonus in an event. An empty record stands for one without a bonus.</summary>
public sealed record QuestEventEffectUnitData()
{
    public QuestEventEffectUnitData(EventEffectUnitEntity entity)
        : this()
    {
        Unitid = entity.unit_id;
        CharacterName = entity.character_name;
        UnitName = entity.unit_name;
        UnitIllustId = entity.unit_illust_id;
        IsPossession = entity.is_possession.IsSet();
        EffectRate = entity.effect_rate;
        EffectRateText = entity.effect_rate_text;
        ItemEffectData = entity.target_item_list ?? [];
    }

    public static QuestEventEffectUnitData[] ListOf(EventEffectUnitEntity[]? entities) =>
        [.. (entities ?? []).Select(entity => new QuestEventEffectUnitData(entity))];

    public int Unitid { get; }
    public string CharacterName { get; } = "";

    /// <summary>The title that distinguishes this version of the character from others.</summary>
    public string UnitName { get; } = "";
    public int UnitIllustId { get; }

    /// <summary>Whether the player owns the character or sister.</summary>
    public bool IsPossession { get; }
    public int EffectRate { get; }
    public string EffectRateText { get; } = "";

    /// <summary>The items that drop more often with the character, each with its own rate.</summary>
    public IReadOnlyList<EventEffectItemEntity> ItemEffectData { get; } = [];
}
