/*
 * Builds test records by reflection and compares them field by field. Record and Value call each
 * other to fill nested records and arrays, drawing on one running count. Difference walks two
 * results in the same way and stops at the first mismatch.
 */
using System.Reflection;

namespace VEM.Network.Domain.Tests;

/// <summary>Fills each field of a record with a different value, and compares a sent record with the received one.</summary>
sealed class Samples
{
    /// <summary>
    /// These texts need care in JSON: quotes, backslashes, control characters, line separators,
    /// markup signs and a surrogate pair.
    /// </summary>
    static readonly string[] texts =
    [
        "星降る夜の「図書館」",
        """He said "no" \ then /left/""",
        "line\nbreak\ttab\0\u0001\u001f\u007f\u0085\u2028",
        "<b>&'+</b> 🌙 ｶﾅ",
    ];

    /// <summary>
    /// Starts at zero in each new instance, so a type gets the same values on every run.
    /// </summary>
    int count;

    public object Record(Type type)
    {
        object record = Activator.CreateInstance(type)!;
        foreach (FieldInfo field in Records.Fields(type))
            field.SetValue(record, Value(field.FieldType));
        return record;
    }

    object Value(Type type)
    {
        count++;
        if (type == typeof(int))
            return count % 2 == 0 ? count : -count;
        // Near the top of the range a detour through double would lose digits and be noticed.
        if (type == typeof(long))
            return long.MaxValue - count;
        if (type == typeof(float))
            return count + 0.1f;
        if (type == typeof(bool))
            return true;
        if (type == typeof(string))
            return texts[count % texts.Length] + count;
        // Whatever is neither listed above nor an array is treated as a record, so a new simple
        // type needs its own branch. A record type that contains itself would recurse without end.
        if (type.GetElementType() is not { } element)
            return Record(type);
        Array list = Array.CreateInstance(element, 2);
        for (int i = 0; i < list.Length; i++)
            list.SetValue(Value(element), i);
        return list;
    }

    /// <summary>Returns the path of the first field in which two records differ, or null if they are equal.</summary>
    public static string? Difference(object? sent, object? received, string path = "")
    {
        // Two nulls count as equal; one null, or two different types, gives the path.
        if (sent is null || received is null || sent.GetType() != received.GetType())
            return ReferenceEquals(sent, received) ? null : path;
        if (sent is Array list)
        {
            Array other = (Array)received;
            return list.Length != other.Length
                ? path
                : Enumerable
                    .Range(0, list.Length)
                    .Select(i => Difference(list.GetValue(i), other.GetValue(i), $"{path}[{i}]"))
                    .FirstOrDefault(IsFound);
        }
        if (sent is string || sent.GetType().IsPrimitive)
            return sent.Equals(received) ? null : path;
        return Records
            .Fields(sent.GetType())
            .Select(field => Difference(field.GetValue(sent), field.GetValue(received), $"{path}.{field.Name}"))
            .FirstOrDefault(IsFound);
    }

    /// <summary>
    /// Tests for null and not for emptiness, because a difference at the root has an empty path.
    /// </summary>
    static bool IsFound(string? difference) => difference is not null;
}
