namespace VEM.Missions;

/// <summary>The tab with which the mission screen opens, counted from 0.</summary>
public sealed record MissionPresenterElementModel(int TabId) : IPresenterElementsModel;
