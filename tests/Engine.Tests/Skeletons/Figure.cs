using System.Text;
using SkiaSharp;

namespace VEM.Engine.Tests.Skeletons;

/// <summary>Creates and draws small skeletons for tests. Their pictures are a red and a green square.</summary>
static class Figure
{
    const string Atlas = """
        { "pages": ["page.png"],
          "regions": { "red": { "x": 0, "y": 0, "width": 8, "height": 8 }, "green": { "x": 8, "y": 0, "width": 8, "height": 8 } } }
        """;

    public static SkeletonData Read(string json) => SkeletonData.Read(Encoding.UTF8.GetBytes(json), ReadAtlas());

    /// <summary>Creates a skeleton with these animations. Its arm is 100 to the right of the root, and its hand is 50 further.</summary>
    public static SkeletonData Arm(string animations) =>
        Read(
            $$"""
            { "name": "arm", "scale": 0.01,
              "bones": [{ "name": "root" }, { "name": "arm", "parent": "root", "x": 100 }, { "name": "hand", "parent": "arm", "x": 50 }],
              "slots": [],
              "animations": {{animations}} }
            """
        );

    /// <summary>Draws the skeleton in the middle of a canvas of 20 x 20, and returns the colour there.</summary>
    public static SKColor MiddleOf(Skeleton skeleton, SKColor background, SKColor tint, SKColor add = default)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(20, 20, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(background);
        surface.Canvas.Translate(10, 10);
        using var renderer = new SkeletonRenderer();
        renderer.Draw(surface.Canvas, skeleton, tint, add);
        using SKImage picture = surface.Snapshot();
        using SKPixmap pixels = picture.PeekPixels();
        return pixels.GetPixelColor(10, 10);
    }

    static SkeletonAtlas ReadAtlas()
    {
        using SKSurface page = SKSurface.Create(new SKImageInfo(16, 8));
        page.Canvas.Clear(new SKColor(255, 0, 0));
        page.Canvas.ClipRect(new SKRect(8, 0, 16, 8));
        page.Canvas.Clear(new SKColor(0, 255, 0));
        return SkeletonAtlas.Read(Encoding.UTF8.GetBytes(Atlas), _ => page.Snapshot());
    }
}
