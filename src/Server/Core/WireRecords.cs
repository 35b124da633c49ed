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
}
