using System.Reflection;

namespace VEM.Network.Domain.Tests;

/// <summary>Finds the records in which requests and answers are sent, and the fields of these records.</summary>
static class Records
{
    static readonly RecordsAttribute[] all = [.. Enum.GetValues<ApiName>().SelectMany(Of)];

    public static IEnumerable<Type> Requests => all.Select(row => row.Request).Distinct();

    public static IEnumerable<Type> Answers => all.Select(row => row.Answer).Distinct();

    public static IEnumerable<RecordsAttribute> Of(ApiName name) =>
        typeof(ApiName).GetField(name.ToString())!.GetCustomAttributes<RecordsAttribute>();

    /// <summary>Returns the fields that are sent, beginning with the fields of the base class.</summary>
    public static FieldInfo[] Fields(Type record) =>
        record.BaseType is { } parent && parent != typeof(object)
            ? [.. Fields(parent), .. DeclaredFields(record)]
            : [.. DeclaredFields(record)];

    public static IEnumerable<FieldInfo> DeclaredFields(Type record) =>
        record
            .GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(field => !field.IsDefined(typeof(System.Text.Json.Serialization.JsonIgnoreAttribute)));
}
