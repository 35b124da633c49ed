namespace VEM.ContentBuilding.Portraits;

/// <summary>How the characters are laid out on a picture.</summary>
/// <param name="Width">The size of one cell in pixels.</param>
/// <param name="Zoom">Pixels per unit of the drawing.</param>
/// <param name="Face">The distance from the cell's top to the middle of the face, in units of the drawing.</param>
/// <param name="Times">The moments of the animation to show, in seconds; one cell for each.</param>
sealed record View(int Width, int Height, float Zoom, float Face, int Columns, params IReadOnlyList<float> Times)
{
    public static View Of(string name) =>
        name switch
        {
            "sheet" => new(330, 520, 0.46f, 260, 7, 1),
            "whole" => new(900, 1350, 1.2f, 270, 3, 1),
            "arms" => new(380, 560, 0.92f, 225, 4, 1),
            "bust" => new(760, 980, 1.75f, 215, 3, 1),
            "head" => new(460, 500, 1.5f, 190, 4, 1),
            "card" => new(500, 760, 0.65f, 290, 6, 1),
            "faces" => new(300, 320, 1.25f, 130, 9, new float[9]),
            "frames" => new(460, 760, 0.7f, 260, 6, 0, 0.8f, 1.35f, 2.4f, 3.48f, 4),
            _ => throw new ArgumentException($"There is no view '{name}': sheet, whole, arms, bust, head, card, faces, frames."),
        };
}
