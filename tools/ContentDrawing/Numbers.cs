using System.Globalization;

namespace VEM.ContentBuilding;

/// <summary>Reads the lists of numbers in drawings and recipes.</summary>
public static class Numbers
{
    public static float[] Read(string? text) =>
        [
            .. (text ?? "")
                .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
                .Select(number => float.Parse(number, CultureInfo.InvariantCulture)),
        ];
}
