using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

/// <summary>A test with a running game on a virtual clock. Only one game can run at a time, so these tests run one after another.</summary>
[Collection("Game")]
public abstract class GameTestBase : IDisposable
{
    protected VirtualHost Host { get; } = new();
    protected SceneObject Root => Host.Loop.Stage.Root;

    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var scene = new SceneObject(name, parent ?? Root);
        scene.Place.SizeDelta = new(width, height);
        scene.Place.AnchoredPosition = new(x, y);
        return scene;
    }

    /// <summary>Puts a template on the stage. The template can also contain components that the tests define.</summary>
    public static T Build<T>(string xml)
        where T : class
    {
        ComponentTypes.Add(typeof(GameTestBase).Assembly);
        return Templates.Read("Test/Built", xml).Instantiate<T>(GameLoop.Current.Stage.Root);
    }

    /// <summary>Returns the colour that is drawn at a point of the stage.</summary>
    protected SKColor ColorAt(float x, float y)
    {
        using SKImage picture = Host.Picture();
        using SKPixmap pixels = picture.PeekPixels();
        return pixels.GetPixelColor((int)(Stage.Size.X / 2 + x), (int)(Stage.Size.Y / 2 - y));
    }

    protected SKColor[] ColorsAlongMiddle(params float[] xs) => [.. xs.Select(x => ColorAt(x, 0))];

    public virtual void Dispose()
    {
        Host.Dispose();
        Assert.Empty(Host.Faults);
        GC.SuppressFinalize(this);
    }
}
