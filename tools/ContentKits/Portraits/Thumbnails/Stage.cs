using VEM.Engine;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Renders a finished skeleton as the game does, with the engine's own reader and renderer.</summary>
sealed class Stage(SkeletonFiles files) : IDisposable
{
    readonly SkeletonData data = SkeletonData.Read(
        files.Skeleton,
        SkeletonAtlas.Read(files.Atlas, _ => SKImage.FromEncodedData(files.Page))
    );
    readonly SkeletonRenderer renderer = new();

    /// <summary>
    /// Draws the figure at a time of its animations, in units of the drawing, with the middle of the face at the canvas's origin.
    /// </summary>
    /// <param name="animations">The first one loops, and the others are played on top of it.</param>
    public void DrawFace(SKCanvas canvas, string skin, float time, params ReadOnlySpan<string> animations)
    {
        canvas.Save();
        canvas.Translate(0, data.FindBone("camera1")!.Y / data.Scale);
        DrawRoot(canvas, skin, time, animations);
        canvas.Restore();
    }

    /// <summary>The same, but with the root at the canvas's origin.</summary>
    public void DrawRoot(SKCanvas canvas, string skin, float time, params ReadOnlySpan<string> animations)
    {
        var skeleton = new Skeleton(data);
        skeleton.SetSkin(skin);
        var state = new AnimationState(data);
        for (int track = 0; track < animations.Length; track++)
            state.SetAnimation(track, animations[track], loop: track == 0);
        state.Update(time);
        state.Apply(skeleton);
        canvas.Save();
        canvas.Scale(1 / data.Scale);
        renderer.Draw(canvas, skeleton, SKColors.White);
        canvas.Restore();
    }

    public void Dispose()
    {
        renderer.Dispose();
        data.Dispose();
    }
}
