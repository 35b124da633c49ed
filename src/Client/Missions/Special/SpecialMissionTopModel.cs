namespace VEM.Missions;

/// <summary>A campaign, and the day of it that the player looks at.</summary>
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

    /// <param name="tab">Below 0 it stands for the newest that is open; one that is not there, for the nearest.</param>
    public void InitialzeTab(int tab) =>
        SelectTabIndex = Math.Max(0, Math.Min(tab < 0 ? MissionDataModel.ReleasedDate : tab, MissionDataModel.MissionModels.Count - 1));
}
