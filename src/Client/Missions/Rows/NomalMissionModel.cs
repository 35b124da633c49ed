namespace VEM.Missions;

/// <summary>A tab of missions: on the mission screen, in a campaign or in an event's popup.</summary>
/// <param name="NoticeFlg">Whether the tab contains something that can be received.</param>
public sealed record NomalMissionModel(string TabName, bool NoticeFlg, MissionSubListModel MissionList)
{
    public static NomalMissionModel Of(MissionEntity tab) =>
        new(tab.tab_name, tab.notice_flg.IsSet(), new MissionSubListModel(tab.mission_list, tab.mission_stamp));

    public static NomalMissionModel Of(SpecialMissionTabEntity tab) =>
        new(tab.tab_name, tab.notice_flg.IsSet(), new MissionSubListModel(tab.mission_list));
}
