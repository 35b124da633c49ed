/*
 * Draws a grid of cut-in poses as one PNG, with a row for each character and a column for each
 * moment. Draw first packs the skeletons of the whole cast in parallel, then walks the grid and
 * paints the backdrop and the posed figure into each cell. It reads its tables from "content"
 * below the current folder.
 */
using SkiaSharp;
using VEM.ContentBuilding.Cutins;
using VEM.ContentBuilding.Rig;

namespace VEM.ContentBuilding.Portraits;

/// <summary>The poses of the cut-ins: ready, strike, special and victory.</summary>
static class PoseSheet
{
    const int Width = 480,
        Height = 270;

    static readonly (string Animation, float Time)[] moments = [("cut_1", 0.15f), ("cut_1", 0.4f), ("cut_2", 0.4f), ("wait_45F", 0)];

    /// <summary>
    /// AsOrdered keeps the rows in the order of the cast, though the skeletons are packed in
    /// parallel.
    /// </summary>
    public static byte[] Draw(IEnumerable<CharacterRecipe> cast)
    {
        (CutinTable table, Parts parts) = (CutinTable.Read("content"), Parts.Read("content"));
        (CharacterRecipe Who, SkeletonFiles Files)[] rows =
        [
            .. cast.AsParallel().AsOrdered().Select(who => (who, CutinKit.Pack("bc", table.Of(who), table, parts).Files)),
        ];
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width * moments.Length, Height * rows.Length));
        SKCanvas canvas = surface.Canvas;
        for (int row = 0; row < rows.Length; row++)
        {
            using SKImage backdrop = parts.Draw("Backdrop", rows[row].Who, Width / 1280f);
            // One stage serves the whole row; only the animation and its time change from cell to
            // cell.
            using var stage = new Stage(rows[row].Files);
            for (int column = 0; column < moments.Length; column++)
            {
                var cell = SKRect.Create(column * Width, row * Height, Width, Height);
                canvas.Save();
                // Keeps a wide pose from running into the neighbouring cells.
                canvas.ClipRect(cell);
                // The cell is given in pixels of the sheet, so the backdrop must be drawn before
                // the canvas is moved and scaled.
                canvas.DrawImage(backdrop, cell, SKSamplingOptions.Default);
                canvas.Translate(cell.MidX, cell.MidY);
                // 480 / 1280 is 0.375, and so is 270 / 720: a whole stage just fills the cell.
                canvas.Scale(Width / 1280f);
                stage.DrawRoot(canvas, Figure.AllSkins, moments[column].Time, moments[column].Animation);
                canvas.Restore();
            }
        }
        using SKImage sheet = surface.Snapshot();
        return sheet.Png();
    }
}
