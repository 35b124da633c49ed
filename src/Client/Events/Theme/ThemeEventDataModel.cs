namespace VEM.Events;

/// <summary>The data of a theme event, in which characters that match the theme are stronger.</summary>
public sealed class ThemeEventDataModel : EventDataModel
{
    public ThemeEventPattern EventPattern { get; private set; }
    public IReadOnlyList<TrophyListEntity> TrophyDataList { get; private set; } = [];
    public IReadOnlyList<ThemeData> ThemeDataList { get; private set; } = [];
    public IReadOnlyList<ThemeUnitEntity> ThemeUnitDataList { get; private set; } = [];

    public void InjectData(ThemeEventTopEntity top)
    {
        Take(top);
        EventId = top.event_id;
        EventPattern = (ThemeEventPattern)top.event_pattern;
        TopUnitData = new(top.event_top_unit);
        TrophyDataList = top.trophy_list ?? [];
        ThemeUnitDataList = top.theme_data?.effect_unit_list ?? [];
        ThemeDataList =
        [
            .. (top.theme_data?.theme_list ?? []).Select(tag => new ThemeData((ThemeType)tag.theme_type, tag.theme_value, tag.theme_text)),
        ];
    }
}
