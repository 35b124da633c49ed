namespace VEM.Missions;

/// <summary>A campaign of missions, and the tab that the player has selected.</summary>
public sealed class SpecialMissionTopModel : IModel
{
    public SpecialMissionDataModel MissionDataModel { get; set; } = new(new SpecialMissionListEntity());
    public int SelectTabIndex { get; set; }

    public TabModel TabModel =>
        MissionTabs.Of(
            MissionDataModel.MissionModels.Select(tab => (tab.TabName, tab.NoticeFlg)).DefaultIfEmpty(("", false)),
            SelectTabIndex,
            lastOpen: MissionDataModel.ReleasedDate
        );

    public MissionSubListModel? MissionSubListModel => MissionDataModel.MissionModels.ElementAtOrDefault(SelectTabIndex)?.MissionList;

    /// <param name="tab">
    /// The tab's index. A negative one selects the last unlocked tab, and one that is too high selects the last tab.
    /// </param>
    public void InitialzeTab(int tab) =>
        SelectTabIndex = Math.Max(0, Math.Min(tab < 0 ? MissionDataModel.ReleasedDate : tab, MissionDataModel.MissionModels.Count - 1));
}
