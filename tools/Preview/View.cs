using SkiaSharp;

namespace VEM.ContentBuilding.Preview;

/// <summary>How much of a figure is seen, and when.</summary>
/// <param name="Width">The size of one cell in pixels.</param>
/// <param name="Zoom">Pixels per unit of the drawing.</param>
/// <param name="Middle">The distance from the cell's top to the middle of the face, or to the figure's root, in units of the drawing.</param>
/// <param name="Times">The moments of the animation, in seconds.</param>
sealed record View(int Width, int Height, float Zoom, float Middle, params float[] Times)
{
    public static View Of(string name) =>
        name switch
        {
            "sheet" => new(330, 520, 0.46f, 260, 1),
            "whole" => new(900, 1350, 1.2f, 270, 1),
            "arms" => new(380, 560, 0.92f, 225, 1),
            "bust" => new(760, 980, 1.75f, 215, 1),
            "head" => new(460, 500, 1.5f, 190, 1),
            "card" => new(500, 760, 0.65f, 290, 1),
            "faces" => new(300, 320, 1.25f, 130, new float[9]),
            "frames" => new(460, 760, 0.7f, 260, 0, 0.8f, 1.35f, 2.4f, 3.48f, 4),
            "poses" => new(480, 270, 0.375f, 360, 0.15f, 0.4f, 0.4f, 0),
            "small" => new(270, 405, 1.5f, 250, 0),
            _ => throw new ArgumentException($"There is no view '{name}'."),
        };

    public int Columns => Times.Length > 1 ? Times.Length : ContactSheet.Width / Width;

    /// <summary>A cell for each moment.</summary>
    /// <param name="draw">Draws the figure at a time, with its middle at the canvas's origin. It also gets the cell's number.</param>
    public SKImage[] Cells(Action<SKCanvas, float, int> draw) =>
        [.. Times.Select((time, number) => ContactSheet.Cell(Width, Height, canvas =>
                    {
                        canvas.Clear(ContactSheet.Ground);
                        canvas.Translate(Width / 2f, 0);
                        canvas.Scale(Zoom);
                        canvas.Translate(0, Middle);
                        draw(canvas, time, number);
                    }))];
}
