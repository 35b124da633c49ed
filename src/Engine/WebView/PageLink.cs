using SkiaSharp;

namespace VEM.Engine;

/// <summary>Follows a link when its object is touched.</summary>
sealed class PageLink : Component, IPointerClick
{
    public string Target { get; set; } = "";

    /// <summary>Follows a link, and returns whether its page is being loaded.</summary>
    public Func<string, bool>? Follow { get; set; }

    public SKColor Touched { get; set; }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        // The colour stays until the next page has been loaded.
        if (Follow?.Invoke(Target) == true && Object.Get<Shape>() is { } ground)
            ground.Color = Touched;
    }
}
