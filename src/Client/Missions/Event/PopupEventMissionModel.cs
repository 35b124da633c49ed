namespace VEM.Missions;

/// <summary>The kinds of events with missions. Each has its own endpoint for receiving rewards.</summary>
public enum EventMissionType
{
    StoryEvent = 0,
    SubdueEvent = 1,
    Camp = 2,
    BossRushEvent = 3,
    ThemeEvent = 4,
    SoloRaidEvent = 5,
    EnchantQuest = 6,
    WorldRaid = 7,
    StampedeEvent = 8,
}

/// <summary>The missions of an event, as the event's main screen has fetched them.</summary>
public sealed class PopupEventMissionModel : PopupModel
{
    static readonly string[] tabNames = ["デイリー", "期間限定"];

    /// <summary>
    /// The names of the tabs. They are set only once, so that the tab bar stays the same if a group of missions disappears.
    /// </summary>
    readonly string[] tabs;
    NomalMissionModel[] missionTabList = [];

    public PopupEventMissionModel(EventMissionType missionType, int questId, EventQuestMissionListEntity list)
        : base(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
    {
        (MissionType, QuestId) = (missionType, questId);
        InjectData(list.mission_tab_list, list.is_bulk_receive);
        tabs = missionTabList.Length == 1 ? tabNames[1..] : tabNames;
    }

    public EventMissionType MissionType { get; }
    public int QuestId { get; }
    public bool IsAllRecive { get; private set; }
    public int SelectedTab { get; set; }

    /// <summary>
    /// Whether a tap on a character among the rewards opens her detail. If not, it closes the popup with <see cref="DialogButton.Yes"/>.
    /// </summary>
    public bool LeadsToCharacters => MissionType != EventMissionType.WorldRaid;

    /// <summary>
    /// Opens the screen on which a mission can be done. If null, the mission's link is followed, as on the mission screen.
    /// </summary>
    public Func<MissionContentModel, Task>? TransAcion { get; init; }

    /// <summary>Called after rewards were received. The value is whether there is more to receive.</summary>
    public Action<bool>? ReceiveAction { get; init; }

    /// <summary>Called after rewards were received, with these rewards.</summary>
    public Action<RewardItemEntity[]>? GetRewardAction { get; init; }

    public TabModel TabModel => MissionTabs.Of(tabs.Select((name, tab) => (name, GroupOf(tab)?.NoticeFlg == true)), SelectedTab);
    public int LongestList => missionTabList.Select(group => group.MissionList.ListItems.Count).Append(1).Max();
    public MissionSubListModel? SubListModel => GroupOf(SelectedTab)?.MissionList;

    public ApiName ReceiveApi =>
        MissionType switch
        {
            EventMissionType.SubdueEvent => ApiName.SubdueEventMissionRecive,
            EventMissionType.Camp => ApiName.CampMissinoRecive,
            EventMissionType.BossRushEvent => ApiName.BossRushEventMissionRecive,
            EventMissionType.ThemeEvent => ApiName.ThemeEventMissionRecive,
            EventMissionType.SoloRaidEvent => ApiName.SoloRaidEventMissionRecive,
            EventMissionType.EnchantQuest => ApiName.EnchantQuestMissionReceive,
            EventMissionType.WorldRaid => ApiName.WorldRaidMissionReceive,
            EventMissionType.StampedeEvent => ApiName.StampedeEventMissionReceive,
            _ => ApiName.StoryEventMissionRecive,
        };

    public void InjectData(MissionEntity[] groups, int isBulkReceive)
    {
        missionTabList = [.. groups.Where(group => group.mission_list.Length > 0).Select(NomalMissionModel.Of)];
        IsAllRecive = isBulkReceive > 0;
    }

    NomalMissionModel? GroupOf(int tab) => missionTabList.ElementAtOrDefault(tab) ?? missionTabList.FirstOrDefault();
}
