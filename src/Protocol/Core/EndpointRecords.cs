using System.Diagnostics;
using System.Reflection;

namespace VEM.Network.Domain;

/// <summary>Which records belong to which endpoint. The wrong ones would travel without a word, as empty ones.</summary>
public static class EndpointRecords
{
    static readonly Lazy<ILookup<ApiName, Type>> records = new(() =>
        typeof(EndpointRecords)
            .Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributes<EndpointAttribute>().Select(mark => (mark.Name, Type: type)))
            .ToLookup(each => each.Name, each => each.Type)
    );

    /// <summary>Fails, in development builds, when an endpoint is answered or called with other records than its own.</summary>
    [Conditional("DEBUG")]
    public static void Check(ApiName name, Type request, Type answer)
    {
        Check(name, request, typeof(IRequest), typeof(RequestBase));
        Check(name, answer, typeof(IResult), typeof(EmptyRepository));
    }

    static void Check(ApiName name, Type used, Type kind, Type withoutOne)
    {
        Type[] own = [.. records.Value[name].Where(kind.IsAssignableFrom).DefaultIfEmpty(withoutOne)];
        if (!own.Contains(used))
            throw new InvalidOperationException($"{name} travels with {own[0].Name}, not with {used.Name}.");
    }
}
