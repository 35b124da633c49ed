using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws the stage on a canvas of any size. Bars with a night sky fill the area outside of the stage.</summary>
public sealed partial class StageRenderer(Stage stage) : IDisposable
{
    /// <summary>An object with this opacity or less is left out.</summary>
    const float LeastVisible = 0.002f;

    readonly Painter painter = new();

    /// <summary>The reported errors of what can't be drawn, because it fails again in every frame.</summary>
    readonly ConditionalWeakTable<object, string> faults = [];

    /// <summary>Whether a card of a world is being drawn. The cards below it are left out then.</summary>
    bool inCard;

    /// <summary>
    /// What will cover most of the picture later, and the pixels that it hides. Without an object, these are nearer cards of a world.
    /// </summary>
    (SceneObject? Object, SKRect Area)? cover;

    internal Painter Painter => painter;

    /// <summary>Whether something that is drawn later will cover everything.</summary>
    internal bool IsHidden => cover is { } later && later.Area.Contains(painter.PixelsInClip);

    public FirstDrawBudget FirstDrawBudget { get; } = new();

    /// <summary>From the stage (y up, origin in the middle) to the pixels of a window.</summary>
    public static Matrix3x2 ToPixels(int width, int height)
    {
        float scale = Math.Min(width / Stage.Size.X, height / Stage.Size.Y);
        return Matrix3x2.CreateScale(scale, -scale) * Matrix3x2.CreateTranslation(width / 2f, height / 2f);
    }

    public void Draw(SKCanvas canvas, int width, int height, SKColor? background = null)
    {
        changes.Forget();
        DrawAll(canvas, width, height, background ?? SKColors.Black);
    }

    void DrawAll(SKCanvas canvas, int width, int height, SKColor background)
    {
        Clear(canvas, width, height, background);
        FirstDrawBudget.BeginFrame();
        DrawStage(canvas, width, height, Mode.All);
    }

    void DrawStage(SKCanvas canvas, int width, int height, Mode mode)
    {
        this.mode = mode;
        Matrix3x2 toPixels = ToPixels(width, height);
        int whole = canvas.Save();
        canvas.SetMatrix(Painter.ToSkia(toPixels));
        canvas.ClipRect(new SKRect(-Stage.Size.X / 2, -Stage.Size.Y / 2, Stage.Size.X / 2, Stage.Size.Y / 2));
        int unfiltered = canvas.SaveCount;
        BeginFilters(canvas);
        inCard = false;
        cover = mode == Mode.All && canvas.SaveCount == unfiltered ? LargestCover(toPixels) : null;
        painter.Begin(this, canvas, toPixels);
        IReadOnlyList<Canvas> layers = stage.Layers.Sorted;
        int next = 0;
        for (; next < layers.Count && layers[next].Order < 0; next++)
            DrawLayer(layers[next]);
        DrawObject(stage.Root, 1, SKColors.White, null);
        for (; next < layers.Count; next++)
        {
            if (layers[next].Mode == CanvasMode.Overlay)
                canvas.RestoreToCount(unfiltered);
            DrawLayer(layers[next]);
        }
        canvas.RestoreToCount(whole);
    }

    /// <summary>Draws a canvas that has its own order. The groups above it still affect its opacity and tint.</summary>
    void DrawLayer(Canvas layer)
    {
        (float alpha, SKColor tint) = (1, SKColors.White);
        for (SceneObject? each = layer.Object.Parent; each is not null; each = each.Parent)
        {
            if (each.Get<CanvasGroup>() is { IsRunning: true } group)
                (alpha, tint) = (alpha * group.Alpha, Painter.Multiply(tint, group.Tint));
        }
        DrawObject(layer.Object, alpha, tint, layer);
    }

    (SceneObject?, SKRect)? LargestCover(in Matrix3x2 toPixels)
    {
        (SceneObject? Object, SKRect Area) largest = default;
        foreach (Occluder each in stage.Covers)
        {
            SKRect area = each.Area(toPixels);
            if (area.Width * area.Height > largest.Area.Width * largest.Area.Height)
                largest = (each.Object, area);
        }
        return largest.Object is null ? null : largest;
    }

    void BeginFilters(SKCanvas canvas)
    {
        for (int i = stage.Filters.Count - 1; i >= 0; i--)
        {
            if (stage.Filters[i].Filter is not { } filter)
                continue;
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.SaveLayer(paint);
        }
    }

    void DrawObject(SceneObject scene, float alpha, SKColor tint, Canvas? layer)
    {
        if (!scene.IsActive)
            return;
        Marks marks = MarksOf(scene, alpha, tint, layer);
        if (marks.HasOwnTurn || marks.Alpha <= LeastVisible || MustWait(scene))
            return;
        if (scene == cover?.Object)
            cover = null;
        if (marks.Opaque is not null)
            Reach(marks.Opaque);
        painter.Alpha = marks.Alpha;
        painter.Tint = marks.Tint;
        if (scene.WasDrawn)
            PaintGraphics(scene);
        else
            PaintFirstTime(scene);
        if (scene.ChildList.Count == 0)
            return;
        if (marks.Clip is null && marks.Composer is null)
            DrawChildren(scene, marks.Alpha, marks.Tint);
        else
            DrawWithin(scene, marks.Clip, marks.Composer, marks.Alpha, marks.Tint);
    }

    /// <summary>What an object's running components say about how it is drawn.</summary>
    struct Marks
    {
        public float Alpha;
        public SKColor Tint;

        /// <summary>Whether it is a canvas with an order of its own, which is drawn at another time.</summary>
        public bool HasOwnTurn;
        public IClip? Clip;
        public Composer? Composer;
        public Occluder? Opaque;
    }

    static Marks MarksOf(SceneObject scene, float alpha, SKColor tint, Canvas? layer)
    {
        var marks = new Marks { Alpha = alpha, Tint = tint };
        List<Component> components = scene.ComponentList;
        for (int i = 0; i < components.Count; i++)
        {
            Component component = components[i];
            if (!component.IsRunning)
                continue;
            if (component is CanvasGroup group)
            {
                marks.Alpha *= group.Alpha;
                marks.Tint = Painter.Multiply(marks.Tint, group.Tint);
            }
            else if (component is Canvas { Order: not 0 } own && own != layer)
                marks.HasOwnTurn = true;
            else if (component is Composer composer)
                marks.Composer = composer;
            else if (component is IClip clip)
                marks.Clip = clip;
            else if (component is Occluder opaque)
                marks.Opaque = opaque;
        }
        return marks;
    }

    /// <summary>Returns whether the object is left out of this frame. Only ask about what would be drawn, because the answer is noted.</summary>
    bool MustWait(SceneObject scene)
    {
        // To compare new objects would take as long as to draw them, for example for the layout of their texts.
        if (mode == Mode.Compare && !scene.WasDrawn)
        {
            changes.AddUnknown();
            return true;
        }
        // Everything before the cover is behind it. The cover itself can't wait, because its area has been left out.
        return cover is null && FirstDrawBudget.MustWait(scene);
    }

    /// <summary>Draws the children inside a clip or by a composer. If one of the two fails, the children are left out.</summary>
    void DrawWithin(SceneObject scene, IClip? clip, Composer? composer, float alpha, SKColor tint)
    {
        var state = (painter.Canvas.SaveCount, inCard, cover);
        try
        {
            DrawClipped(scene, clip, composer, alpha, tint);
        }
        catch (Exception error)
        {
            painter.Canvas.RestoreToCount(state.SaveCount);
            (_, inCard, cover) = state;
            ReportOnce(scene, error);
        }
    }

    void DrawClipped(SceneObject scene, IClip? clip, Composer? composer, float alpha, SKColor tint)
    {
        int before = -1;
        if (clip is not null)
        {
            before = painter.Canvas.Save();
            painter.Enter(scene.Place);
            clip.Clip(painter);
            if (mode == Mode.Compare)
                changes.Add(clip.Appearance is { } look ? painter.Look(scene.Place, look) : null, painter.PixelsInClip);
        }
        if (composer is null)
            DrawChildren(scene, alpha, tint);
        else if (mode == Mode.Compare && composer is not OffScreen)
            changes.Add(null, painter.PixelsInClip);
        else
            composer.DrawChildren(this, alpha, tint);
        if (clip is null)
            return;
        painter.Canvas.RestoreToCount(before);
        if (mode == Mode.Compare)
            return;
        (painter.Alpha, painter.Tint) = (alpha, tint);
        painter.Enter(scene.Place);
        if (mode == Mode.Parts)
            PaintParts(SKRect.Empty, (clip, painter), static each => each.clip.PaintEdge(each.painter));
        else
            clip.PaintEdge(painter);
    }

    void PaintFirstTime(SceneObject scene)
    {
        long begin = Stopwatch.GetTimestamp();
        PaintGraphics(scene);
        FirstDrawBudget.Add(scene, since: begin);
    }

    void PaintGraphics(SceneObject scene)
    {
        bool isEntered = false;
        List<Component> components = scene.ComponentList;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Graphic { IsRunning: true } graphic)
                continue;
            if (!isEntered)
                painter.Enter(scene.Place);
            isEntered = true;
            Paint(graphic);
        }
    }

    /// <summary>
    /// Paints a graphic. If that fails, for example because of a damaged picture, the error is reported and the graphic is left out.
    /// </summary>
    void Paint(Graphic graphic)
    {
        int before = painter.Canvas.SaveCount;
        try
        {
            if (mode == Mode.Compare)
                graphic.AddTo(changes, painter);
            else if (mode == Mode.Parts)
                PaintParts(painter.PixelsOf(graphic), (graphic, painter), static each => each.graphic.Paint(each.painter));
            else if (cover is { } later)
                painter.PaintAround(graphic, later.Area);
            else
                graphic.Paint(painter);
        }
        catch (Exception error)
        {
            painter.Canvas.RestoreToCount(before);
            ReportOnce(graphic, error);
        }
    }

    void ReportOnce(object faulty, Exception error)
    {
        if (faults.TryGetValue(faulty, out string? known) && known == error.Message)
            return;
        faults.AddOrUpdate(faulty, error.Message);
        GameLoop.Current.Report(error);
    }

    void DrawChildren(SceneObject scene, float alpha, SKColor tint)
    {
        List<SceneObject> children = scene.ChildList;
        for (int i = 0; i < children.Count; i++)
        {
            if (!inCard || !World.BeginsCard(children[i]))
                DrawObject(children[i], alpha, tint, null);
        }
    }

    /// <summary>Draws the children of an object in the order of the tree, ignoring their z.</summary>
    internal void DrawFlat(SceneObject scene, float alpha, SKColor tint)
    {
        // The caller may move or blur the result.
        var before = (inCard, cover);
        (inCard, cover) = (false, null);
        DrawChildren(scene, alpha, tint);
        (inCard, cover) = before;
    }

    /// <param name="hidden">The pixels that nearer cards hide.</param>
    internal void DrawCard(SceneObject scene, float alpha, SKColor tint, SKRect hidden)
    {
        var before = (inCard, cover);
        inCard = true;
        if (!hidden.IsEmpty && (cover is not { } known || known.Area.Width * known.Area.Height < hidden.Width * hidden.Height))
            cover = (null, hidden);
        DrawObject(scene, alpha, tint, null);
        (inCard, cover) = before;
    }

    public void Dispose() => painter.Dispose();
}

/// <summary>Changes the whole picture while it is enabled.</summary>
public interface IScreenFilter
{
    SKImageFilter? Filter { get; }
}
