namespace VEM.Missions;

/// <summary>The ids of the mission screen's tabs.</summary>
public enum MissionTabType
{
    Beginner = 0,
    Daily = 1,
    Weekly = 2,
    Achievement = 3,
    Special = 4,
}

/// <summary>
/// The selected tab of the mission screen. The ids of the tabs are counted back from the special tab, so they stay the same when the
/// beginners' tab disappears.
/// </summary>
public sealed class MissionTopModel : IModel
{
    const int Special = (int)MissionTabType.Special;

    MissionDataModel data = new();

    public int SelectTabIndex { get; private set; }

    public TabModel TabModel =>
        MissionTabs.Of(
            [
                .. data.NomalMissionList.Select(tab => (tab.TabName, tab.NoticeFlg)),
                (data.SpecialMissionData.TabName, data.SpecialMissionData.NoticeFlg),
            ],
            SelectTabIndex,
            FirstTab
        );

    /// <summary>The missions of the selected tab; null for the special tab.</summary>
    public MissionSubListModel? MissionSubListModel => data.NomalMissionList.ElementAtOrDefault(SelectTabIndex - FirstTab)?.MissionList;

    int FirstTab => Special - data.NomalMissionList.Count;

    /// <param name="tab">The id of the tab. If there is no such tab, the first one is selected.</param>
    public void Select(MissionDataModel data, int tab)
    {
        this.data = data;
        SelectTabIndex = tab >= FirstTab && tab <= Special ? tab : FirstTab;
    }
}
