using System.Reflection;

namespace VEM.Server;

public static class WireRecords
{
    /// <summary>Copies a record into one of a derived class. The fields that this class adds keep their defaults.</summary>
    public static T Widen<T>(object record)
        where T : class, new()
    {
        var wider = new T();
        foreach (FieldInfo each in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            each.SetValue(wider, each.GetValue(record));
        return wider;
    }

    /// <summary>Whether any list in a record, at any depth, contains a null.</summary>
    internal static bool HasGap(object? value) =>
        value switch
        {
            null or string or ValueType => false,
            Array list => list.Cast<object?>().Any(each => each is null || HasGap(each)),
            _ => value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Any(each => HasGap(each.GetValue(value))),
        };
}
