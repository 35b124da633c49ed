using System.Globalization;

namespace VEM.ContentBuilding;

/// <summary>Lists of numbers as drawings and recipes write them.</summary>
public static class Numbers
{
    /// <returns>None for no text.</returns>
    public static float[] Read(string? text) =>
        [
            .. (text ?? "")
                .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
                .Select(number => float.Parse(number, CultureInfo.InvariantCulture)),
        ];
}
