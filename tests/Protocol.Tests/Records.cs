using System.Reflection;

namespace VEM.Network.Domain.Tests;

/// <summary>The records that are tied to an endpoint.</summary>
static class Records
{
    public static readonly Type[] Marked = [.. typeof(EndpointAttribute).Assembly.GetTypes().Where(type => Endpoints(type).Any())];

    public static IEnumerable<Type> Requests => Marked.Where(type => type.IsAssignableTo(typeof(IRequest)));

    public static IEnumerable<Type> Answers => Marked.Where(type => type.IsAssignableTo(typeof(IResult)));

    public static IEnumerable<ApiName> Endpoints(Type record) => record.GetCustomAttributes<EndpointAttribute>().Select(mark => mark.Name);

    /// <summary>The fields that travel, those of the base first.</summary>
    public static FieldInfo[] Fields(Type record) =>
        record.BaseType is { } parent && parent != typeof(object)
            ? [.. Fields(parent), .. DeclaredFields(record)]
            : [.. DeclaredFields(record)];

    public static IEnumerable<FieldInfo> DeclaredFields(Type record) =>
        record
            .GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(field => !field.IsDefined(typeof(System.Text.Json.Serialization.JsonIgnoreAttribute)));
}
