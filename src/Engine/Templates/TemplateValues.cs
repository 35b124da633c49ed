/*
 * Converts the text of an attribute into a value of the type that a member needs. Read tries the
 * table of readers first, then nullable types, enums, lists and finally the type's own Parse
 * method, calling itself for inner types and list items. Text that doesn't fit ends in an
 * exception, to which the template plan adds the attribute and its position.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Parses the values of attributes: numbers with a decimal point, lists separated by spaces, colours as #rrggbb or #rrggbbaa.
/// </summary>
public static class TemplateValues
{
    /// <summary>
    /// Only exact types are looked up here. Readers of assets throw if nothing is found, so a wrong
    /// name is reported like a wrong number.
    /// </summary>
    static readonly Dictionary<Type, Func<string, object>> readers = new()
    {
        [typeof(string)] = text => text.Replace("\\n", "\n"),
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(int)] = text => int.Parse(text, CultureInfo.InvariantCulture),
        [typeof(float)] = text => Number(text),
        [typeof(Vector2)] = text => Vector(text),
        [typeof(Vector3)] = text =>
            Numbers(text) is [var x, var y, var z] ? new Vector3(x, y, z) : throw new FormatException("It takes three numbers."),
        [typeof(Box)] = text =>
            Numbers(text) is [var left, var bottom, var width, var height]
                ? new Box(new(left, bottom), new(width, height))
                : throw new FormatException("It takes four numbers."),
        [typeof(SKColor)] = text => Color(text),
        [typeof(Sprite)] = text => Pictures.Get(text) ?? throw new FormatException($"There is no picture {text}."),
        [typeof(SkeletonData)] = text =>
            Catalogue.Main?.Loaded<SkeletonData>(text)
            ?? Resources.Load<SkeletonData>(text)
            ?? throw new FormatException($"There is no figure {text}."),
        [typeof(Template)] = text => Templates.Get(text) ?? throw new FormatException($"There is no template {text}."),
    };

    public static object? Read(Type type, string text)
    {
        if (readers.TryGetValue(type, out var read))
            return read(text);
        // For an int?, an empty text gives null and "5" gives 5.
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return text.Length == 0 ? null : Read(inner, text);
        if (type.IsEnum)
            return Enum.Parse(type, text);
        if (ElementType(type) is { } element)
            return ReadList(type, element, text);
        // Without this flag, an error of the parser would arrive wrapped in a
        // TargetInvocationException, which the plan's filter doesn't catch.
        if (Parser(type) is { } parse)
            return parse.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text, CultureInfo.InvariantCulture], null);
        throw new FormatException($"An attribute can't hold a {type.Name}.");
    }

    /// <summary>The type's own method for parsing, if it has one.</summary>
    static MethodInfo? Parser(Type type) => type.GetMethod("Parse", [typeof(string), typeof(IFormatProvider)]);

    public static Type? ElementType(Type type)
    {
        if (type.IsArray)
            return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    /// <summary>
    /// Only spaces separate items here, so commas can join the numbers of one item: "1,2 3,4" read
    /// as Vector2[] gives two vectors. An empty text gives an empty list.
    /// </summary>
    static object ReadList(Type type, Type element, string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Array items = Array.CreateInstance(element, parts.Length);
        for (int i = 0; i < parts.Length; i++)
            items.SetValue(Read(element, parts[i]), i);
        // The array has the exact element type, so it fits the List constructor that copies a
        // sequence.
        return type.IsArray ? items : Activator.CreateInstance(type, items)!;
    }

    /// <summary>
    /// Thousands separators aren't allowed, so "1,5" is an error and not 15.
    /// </summary>
    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>
    /// An empty text gives an empty array, so callers that need a certain count must check it.
    /// </summary>
    public static float[] Numbers(string text) => [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    /// <summary>Two numbers, or one number for both.</summary>
    public static Vector2 Vector(string text) =>
        Numbers(text) switch
        {
            [var both] => new Vector2(both),
            [var x, var y] => new Vector2(x, y),
            _ => throw new FormatException("It takes one or two numbers."),
        };

    public static SKColor Color(string text) =>
        TryColor(text, out SKColor color) ? color : throw new FormatException($"{text} is no colour.");

    /// <summary>
    /// The colour only counts if the result is true. The # may be missing, and three digits are
    /// accepted too: "#f80" becomes "ff8800" and then, with full opacity, "ff8800ff".
    /// </summary>
    internal static bool TryColor(string text, out SKColor color)
    {
        string digits = text.TrimStart('#');
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "ff";
        bool isNumber = uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value);
        color = new SKColor((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        // The length is checked too, because a shorter text such as "12" is also a valid number.
        return isNumber && digits.Length == 8;
    }
}
