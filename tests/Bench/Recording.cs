using SkiaSharp;
using VEM.Engine;

namespace VEM.Bench;

/// <summary>Records the calls to Skia that draw a stage, and repeats them without the engine's work.</summary>
sealed class Recording(SKPicture picture) : Graphic
{
    const int Width = 1280;
    const int Height = 720;

    public static SKPicture Of(Stage stage)
    {
        using var recorder = new SKPictureRecorder();
        using var renderer = new StageRenderer(stage);
        renderer.Draw(recorder.BeginRecording(SKRect.Create(Width, Height)), Width, Height);
        return recorder.EndRecording();
    }

    public static void Show(SKPicture picture, Stage stage) => new SceneObject("Recording", stage.Root).Add(new Recording(picture));

    protected override void Paint(Painter painter)
    {
        painter.Canvas.ResetMatrix();
        painter.Canvas.DrawPicture(picture);
    }
}
