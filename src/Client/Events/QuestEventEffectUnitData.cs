namespace VEM.Events;

/// <summary>A character or sister who brings a bonus in an event. A blank one says that somebody brings none.</summary>
public sealed record QuestEventEffectUnitData()
{
    public QuestEventEffectUnitData(EventEffectUnitEntity entity)
        : this()
    {
        (Unitid, CharacterName, UnitName, UnitIllustId) = (entity.unit_id, entity.character_name, entity.unit_name, entity.unit_illust_id);
        (IsPossession, EffectRate, EffectRateText) = (entity.is_possession > 0, entity.effect_rate, entity.effect_rate_text);
        ItemEffectData = entity.target_item_list ?? [];
    }

    public static QuestEventEffectUnitData[] ListOf(EventEffectUnitEntity[]? entities) =>
        [.. (entities ?? []).Select(entity => new QuestEventEffectUnitData(entity))];

    public int Unitid { get; }
    public string CharacterName { get; } = "";

    /// <summary>The card's own name.</summary>
    public string UnitName { get; } = "";
    public int UnitIllustId { get; }

    /// <summary>Whether the player has her.</summary>
    public bool IsPossession { get; }
    public int EffectRate { get; }
    public string EffectRateText { get; } = "";

    /// <summary>The items that she brings more of, each with its own rate.</summary>
    public IReadOnlyList<EventEffectItemEntity> ItemEffectData { get; } = [];
}
