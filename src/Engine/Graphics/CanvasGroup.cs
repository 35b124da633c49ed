using SkiaSharp;

namespace VEM.Engine;

/// <summary>Controls the opacity and the input of all objects below it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>A colour for everything below, including texts with their outlines.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Whether the objects below react to touches. If not, they still catch them.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether the objects below catch touches. If not, touches reach what is behind them.</summary>
    public bool CatchesHits { get; set; } = true;

    /// <summary>Whether no group above an object prevents its use.</summary>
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
