namespace VEM.Missions;

public sealed class TrophyTopModel : ModelBase
{
    const int LeastRows = 4;
    const float TabFontSize = 18;

    /// <summary>The events, by tab. The first tab contains all of them.</summary>
    TrophyEventDataModel[][] events = [];

    public string UserName { get; private set; } = "";
    public int Rank { get; private set; }
    public EventTopUnitData? TopUnitData { get; private set; }
    public TabModel TabModel { get; } = new();

    /// <summary>Whether there are tabs for categories.</summary>
    public bool IsTab => events.Length > 1;
    public TrophyTopSubListItemModel[] Rows { get; private set; } = [];

    public void InjectTopData(TrophyTopEntity entity)
    {
        (UserName, Rank) = (entity.user_name, entity.rank);
        TopUnitData = entity.profile_unit is { unit_illust_id: > 0 } unit ? new EventTopUnitData(unit) : null;
        TrophyEventDataModel[][] categories = [.. entity.category_list.Select(EventsOf)];
        events =
        [
            [.. categories.SelectMany(category => category)],
            .. categories,
        ];
        string[] names = ["全て", .. entity.category_list.Select(category => category.category_name)];
        TabModel.SetTabsValue([
            .. names.Select(
                (name, id) => new TabItemModel(id, isUnlocked: id == 0 || events[id].Length > 0, selected: id == 0, name, TabFontSize, "")
            ),
        ]);
    }

    static TrophyEventDataModel[] EventsOf(TrophyCategoryListEntity category) =>
        [
            .. category
                .event_list.Where(each => each.trophy_list.Length > 0)
                .Select(each => new TrophyEventDataModel(each.event_name, each.banner_id, each.trophy_list)),
        ];

    /// <summary>Arranges the events of a tab on boards, with an empty board above and below them.</summary>
    public void UpdateSubListModel(int tab)
    {
        TrophyEventDataModel[][] boards =
        [
            [],
            .. events[tab].Chunk(TrophyTopSubListItemModel.Slots),
            [],
        ];
        Rows =
        [
            .. Enumerable
                .Range(0, Math.Max(LeastRows, boards.Length))
                .Select(row => new TrophyTopSubListItemModel(row, boards.ElementAtOrDefault(row) ?? [])),
        ];
    }
}
