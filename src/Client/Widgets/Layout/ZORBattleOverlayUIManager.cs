/*
 * Each frame compares the stage's aspect ratio with the last one applied and, only if it differs,
 * sets the object's size from SizeFor. SizeFor clamps the ratio to limits derived from the default
 * and maximum sizes. Set those four properties before the first update, because changing them
 * later triggers no resize by itself.
 */
namespace VEM.Widgets;

/// <summary>Resizes a full-screen overlay to the window's aspect ratio, within limits.</summary>
public sealed class ZORBattleOverlayUIManager : Component
{
    bool hasChanged = true;
    float screenAspectRatio;

    public int DefaultWidth { get; set; } = 1280;
    public int DefaultHeight { get; set; } = 720;
    public int MaxWidth { get; set; } = 1280;
    public int MaxHeight { get; set; } = 720;

    // A maximum that is smaller than the default size is used as the minimum.
    int flexibleMinWidth => Math.Min(DefaultWidth, MaxWidth);
    int flexibleMaxWidth => Math.Max(DefaultWidth, MaxWidth);
    int flexibleMinHeight => Math.Min(DefaultHeight, MaxHeight);
    int flexibleMaxHeight => Math.Max(DefaultHeight, MaxHeight);

    protected override void Start() => hasChanged = true;

    protected override void Update()
    {
        float aspect = Stage.Size.X / Stage.Size.Y;
        if (!hasChanged && IsSame(aspect, screenAspectRatio))
            return;
        hasChanged = false;
        screenAspectRatio = aspect;
        Place.SizeDelta = SizeFor(aspect);
    }

    public Vector2 SizeFor(float aspect)
    {
        if ((float)flexibleMaxWidth / flexibleMinHeight < aspect)
            return new(flexibleMaxWidth, flexibleMinHeight);
        if (aspect < (float)flexibleMinWidth / flexibleMaxHeight)
            return new(flexibleMinWidth, flexibleMaxHeight);
        if (IsSame(aspect, (float)DefaultWidth / DefaultHeight))
            return new(DefaultWidth, DefaultHeight);
        // With widths 1280 to 1560 and heights 720 to 960, an aspect of 2 gives 1440x720. An
        // aspect of 1.6 gives a width of only 1152, so the width stays 1280 and the height grows
        // to 800.
        float width = MathF.Floor(aspect * flexibleMinHeight);
        return width >= flexibleMinWidth ? new(width, flexibleMinHeight) : new(flexibleMinWidth, MathF.Floor(flexibleMinWidth / aspect));
    }

    /// <summary>
    /// The tolerance is relative; the epsilon term lets two zeros count as equal despite the strict
    /// comparison.
    /// </summary>
    static bool IsSame(float a, float b) => Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);
}
