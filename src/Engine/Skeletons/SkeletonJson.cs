/*
 * Reads optional JSON properties and gives a default for a missing one, so that a skeleton file
 * can leave out what is usual. Named, in contrast, looks up a name that must exist.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace VEM.Engine;

/// <summary>Helpers for reading skeleton files, in which most values are optional.</summary>
internal static class SkeletonJson
{
    /// <summary>
    /// The default covers only a missing property; a JSON null makes GetSingle throw.
    /// </summary>
    public static float Number(this JsonElement element, string name, float usual) =>
        element.TryGetProperty(name, out JsonElement value) ? value.GetSingle() : usual;

    /// <summary>
    /// A missing property and a JSON null both give null.
    /// </summary>
    public static string? Text(this JsonElement element, string name) =>
        element.TryGetProperty(name, out JsonElement value) ? value.GetString() : null;

    public static IEnumerable<JsonProperty> Members(this JsonElement element, string name) =>
        element.TryGetProperty(name, out JsonElement value) ? value.EnumerateObject() : [];

    public static JsonElement[] Keys(this JsonElement element, string name) =>
        element.TryGetProperty(name, out JsonElement value) ? [.. value.EnumerateArray()] : [];

    /// <summary>A colour written as "rrggbbaa", with components from 0 to 1. The default is white.</summary>
    public static Vector4 Color(this JsonElement element, string name)
    {
        if (element.Text(name) is not { } text)
            return Vector4.One;
        // Missing digits are filled with f, so a colour without alpha is opaque: "ff8000" becomes
        // ff8000ff, about (1, 0.5, 0, 1).
        uint color = uint.Parse(text.PadRight(8, 'f'), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector4(color >> 24, (color >> 16) & 255, (color >> 8) & 255, color & 255) / 255;
    }

    /// <summary>
    /// Turns a broken reference into an error that says which name is missing.
    /// </summary>
    public static T Named<T>(this Dictionary<string, T> all, string name, string kind) =>
        all.TryGetValue(name, out T? found) ? found : throw new InvalidDataException($"The skeleton has no {kind} '{name}'.");
}
