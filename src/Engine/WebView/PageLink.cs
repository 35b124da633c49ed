using SkiaSharp;

namespace VEM.Engine;

/// <summary>Leads on wherever its object is touched.</summary>
sealed class PageLink : Component, IPointerClick
{
    public string Target { get; set; } = "";
    public Action<string>? Follow { get; set; }
    public SKColor Touched { get; set; }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        // Stays so until the next page is there.
        if (Object.Get<Shape>() is { } ground)
            ground.Color = Touched;
        Follow?.Invoke(Target);
    }
}
