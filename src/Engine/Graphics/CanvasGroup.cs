using SkiaSharp;

namespace VEM.Engine;

/// <summary>Fades and locks everything below its object together.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>A colour laid over all that lies below, texts with their outlines included.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Off: what lies below takes touches but does nothing with them.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: touches go through.</summary>
    public bool CatchesHits { get; set; } = true;

    /// <summary>Whether no group above an object locks it.</summary>
    public static bool LetsUse(SceneObject scene)
    {
        for (SceneObject? each = scene; each is not null; each = each.Parent)
        {
            if (each.Get<CanvasGroup>() is { IsRunning: true, Interactable: false })
                return false;
        }
        return true;
    }
}
