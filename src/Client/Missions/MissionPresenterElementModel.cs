namespace VEM.Missions;

/// <summary>Names the tab that the missions open on, counted from 0.</summary>
public sealed record MissionPresenterElementModel(int TabId) : IPresenterElementsModel;
