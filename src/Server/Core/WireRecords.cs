using System.Reflection;

namespace VEM.Server;

public static class WireRecords
{
    /// <summary>A record of the wire as one that derives from it; the fields that this adds are left empty.</summary>
    public static T Widen<T>(object record)
        where T : class, new()
    {
        var wider = new T();
        foreach (FieldInfo each in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            each.SetValue(wider, each.GetValue(record));
        return wider;
    }

    /// <summary>Whether null stands in a list, anywhere in a record.</summary>
    internal static bool HasGap(object? value) =>
        value switch
        {
            null or string or ValueType => false,
            Array list => list.Cast<object?>().Any(each => each is null || HasGap(each)),
            _ => value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Any(each => HasGap(each.GetValue(value))),
        };
}
