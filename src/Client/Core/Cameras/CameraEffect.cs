namespace VEM.Core;

/// <summary>Draws what its camera shows through a filter.</summary>
public sealed class CameraEffect : Component, IScreenFilter
{
    /// <summary>Null draws the picture unchanged.</summary>
    public SKImageFilter? filter { get; set; }

    SKImageFilter? IScreenFilter.Filter => Object.Get<GameCamera>() is { Enabled: false } ? null : filter;

    protected override void OnEnable() => GameLoop.Current.Stage.Filters.Add(this);

    protected override void OnDisable() => GameLoop.Current.Stage.Filters.Remove(this);
}
