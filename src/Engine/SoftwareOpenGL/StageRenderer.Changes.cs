using SkiaSharp;

namespace VEM.Engine;

public sealed partial class StageRenderer
{
    enum Mode
    {
        All,

        /// <summary>The objects are only compared with those of the last frame.</summary>
        Compare,

        /// <summary>Only the parts of the picture are drawn that have changed.</summary>
        Parts,
    }

    readonly PictureChanges changes = new();
    Mode mode;

    /// <summary>Draws only what has changed since the last call.</summary>
    /// <param name="isKept">Whether the canvas still contains the picture of the last call.</param>
    /// <returns>False if so much has changed that it was quicker to draw everything.</returns>
    public bool DrawChanges(SKCanvas canvas, int width, int height, bool isKept)
    {
        if (stage.Filters.Exists(each => each.Filter is not null))
        {
            Draw(canvas, width, height);
            return false;
        }
        isKept &= changes.Begin(width, height);
        DrawStage(canvas, width, height, Mode.Compare);
        bool isWorthwhile = !isKept || changes.Find();
        if (isKept && isWorthwhile)
            DrawParts(canvas, width, height);
        else
            DrawAll(canvas, width, height, SKColors.Black);
        return isWorthwhile;
    }

    void DrawParts(SKCanvas canvas, int width, int height)
    {
        if (changes.Parts.Count == 0)
            return;
        foreach (PictureChanges.Part part in changes.Parts)
        {
            int before = canvas.Save();
            canvas.ClipRect(part.Area);
            Clear(canvas, width, height, SKColors.Black);
            canvas.RestoreToCount(before);
        }
        DrawStage(canvas, width, height, Mode.Parts);
    }

    /// <summary>Must be called before an opaque object is drawn. What was drawn before can't be seen behind it.</summary>
    void Reach(Occluder cover)
    {
        if (mode == Mode.Compare)
            changes.AddCover(cover.Object, SKRectI.Round(cover.Area(painter.Device)));
        for (int i = 0; mode == Mode.Parts && i < changes.Parts.Count; i++)
        {
            if (changes.Parts[i].Cover == cover.Object)
                changes.Parts[i] = changes.Parts[i] with { Cover = null };
        }
    }

    /// <param name="area">The pixels that it may paint; empty if it may paint everywhere.</param>
    void PaintParts<T>(SKRect area, T painted, Action<T> paint)
    {
        foreach (PictureChanges.Part part in changes.Parts)
        {
            if (part.Cover is null && (area.IsEmpty || area.IntersectsWith(part.Area)))
                painter.DrawWithin(part.Area, painted, paint);
        }
    }
}
