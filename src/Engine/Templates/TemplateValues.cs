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
    public static object? Read(Type type, string text)
    {
        if (type == typeof(string))
            return text.Replace("\\n", "\n");
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return text.Length == 0 ? null : Read(inner, text);
        if (type == typeof(bool))
            return bool.Parse(text);
        if (type == typeof(int))
            return int.Parse(text, CultureInfo.InvariantCulture);
        if (type == typeof(float))
            return Number(text);
        if (type.IsEnum)
            return Enum.Parse(type, text);
        if (type == typeof(Vector2))
            return Vector(text);
        if (type == typeof(Vector3))
            return Numbers(text) is [var x, var y, var z] ? new Vector3(x, y, z) : throw new FormatException("It takes three numbers.");
        if (type == typeof(Box))
            return Numbers(text) is [var left, var bottom, var width, var height]
                ? new Box(new(left, bottom), new(width, height))
                : throw new FormatException("It takes four numbers.");
        if (type == typeof(SKColor))
            return Color(text);
        if (type == typeof(Sprite))
            return Pictures.Get(text) ?? throw new FormatException($"There is no picture {text}.");
        if (type == typeof(SkeletonData))
            return Catalogue.Main?.Loaded<SkeletonData>(text)
                ?? Resources.Load<SkeletonData>(text)
                ?? throw new FormatException($"There is no figure {text}.");
        if (type == typeof(Template))
            return Templates.Get(text) ?? throw new FormatException($"There is no template {text}.");
        if (ElementType(type) is { } element)
            return ReadList(type, element, text);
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

    static object ReadList(Type type, Type element, string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Array items = Array.CreateInstance(element, parts.Length);
        for (int i = 0; i < parts.Length; i++)
            items.SetValue(Read(element, parts[i]), i);
        return type.IsArray ? items : Activator.CreateInstance(type, items)!;
    }

    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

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

    internal static bool TryColor(string text, out SKColor color)
    {
        string digits = text.TrimStart('#');
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "ff";
        bool isNumber = uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value);
        color = new SKColor((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return isNumber && digits.Length == 8;
    }
}
