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

/// <summary>Which tab is open. Tabs keep their ids when the beginners' has gone, since these count back from the special one.</summary>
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

    /// <summary>Null on the special tab.</summary>
    public MissionSubListModel? MissionSubListModel => data.NomalMissionList.ElementAtOrDefault(SelectTabIndex - FirstTab)?.MissionList;

    int FirstTab => Special - data.NomalMissionList.Count;

    /// <param name="tab">One that is not there stands for the first.</param>
    public void Select(MissionDataModel data, int tab)
    {
        this.data = data;
        SelectTabIndex = tab >= FirstTab && tab <= Special ? tab : FirstTab;
    }
}
