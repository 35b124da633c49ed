namespace VEM.Core;

/// <summary>Applies a filter to the picture of its camera.</summary>
public sealed class CameraEffect : Component, IScreenFilter
{
    /// <summary>The filter; null for none.</summary>
    public SKImageFilter? filter { get; set; }

    SKImageFilter? IScreenFilter.Filter => Object.Get<GameCamera>() is { Enabled: false } ? null : filter;

    protected override void OnEnable() => GameLoop.Current.Stage.Filters.Add(this);

    protected override void OnDisable() => GameLoop.Current.Stage.Filters.Remove(this);
}
