namespace VEM.Missions;

public enum SpecialMissionType
{
    Default = 0,
    Beginner = 1,
    ComeBack = 2,
}

/// <summary>Names the tab, counted from 0, and the missions that the special missions open on.</summary>
public sealed record SpecialMissionPresenterElementModel(int TabId, SpecialMissionType Type, int MissionGroupId) : IPresenterElementsModel;
