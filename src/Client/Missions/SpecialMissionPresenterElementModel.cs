namespace VEM.Missions;

public enum SpecialMissionType
{
    Default = 0,
    Beginner = 1,
    ComeBack = 2,
}

/// <summary>The campaign with which the screen opens, and its tab, counted from 0; -1 for the last unlocked one.</summary>
public sealed record SpecialMissionPresenterElementModel(int TabId, SpecialMissionType Type, int MissionGroupId) : IPresenterElementsModel;
