using SkiaSharp;

namespace VEM.Engine;

/// <summary>Follows a link when its object is touched.</summary>
sealed class PageLink : Component, IPointerClick
{
    public string Target { get; set; } = "";
    public Action<string>? Follow { get; set; }
    public SKColor Touched { get; set; }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        // Stays until the next page has been loaded. A link within the page loads none.
        if (!Target.StartsWith('#') && Object.Get<Shape>() is { } ground)
            ground.Color = Touched;
        Follow?.Invoke(Target);
    }
}
