namespace VEM.Events;

/// <summary>An event's large picture, with its logo.</summary>
public sealed class PopupEventKeyVisualModel(EventDataModel data) : PopupModel(PopupLayer.First, [], autoHide: true)
{
    public string StillPath { get; } = data.GetStillPath();
    public string LogoPath { get; } = data.GetLogoPath();

    /// <summary>None for a picture without the logo.</summary>
    public Vector2? LogoPlace { get; } = data.LogoPlace;
}
