namespace VEM.Events;

/// <summary>The two lists of a stampede's stages, and their tabs.</summary>
public sealed class QuestStampedeEventTopModel : IModel
{
    public const int NormalTab = 0;
    public const int BossTab = 1;
    const float TabFontSize = 24;

    ListModel[] lists = [];

    public TabModel BattleTabModel { get; } = new();
    public bool HasBoss => RowsOf(BossTab).Any();

    public ListModel ListOf(int tab) => lists[tab];

    public IEnumerable<StampedeEventListItemModel> RowsOf(int tab) => lists[tab].ListItems.Cast<StampedeEventListItemModel>();

    public void InjectModelList(StampedeEventTopEntity top)
    {
        StampedeStageDataEntity[] tabs = [.. new[] { NormalTab, BossTab }.Select(tab => top.stage_data.ElementAtOrDefault(tab) ?? new())];
        lists = [.. tabs.Select(tab => Rows(tab.stage_list, top.event_id))];
        BattleTabModel.SetTabsValue([
            .. tabs.Select(
                (tab, id) => new TabItemModel(id, tab.is_unlock.IsSet(), id == NormalTab, tab.tab_name, TabFontSize, tab.unlock_condition)
            ),
        ]);
        BattleTabModel.GetTabsValue()[BossTab].SetBadge(HasBoss);
    }

    static ListModel Rows(StampedeStageListEntity[] stages, int eventId) =>
        ListModel.OfClickable(stages.Select((stage, position) => new StampedeEventListItemModel(position, stage, eventId)));
}
