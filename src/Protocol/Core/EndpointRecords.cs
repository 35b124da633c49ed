using System.Diagnostics;
using System.Reflection;

namespace VEM.Network.Domain;

/// <summary>Checks that a call uses the records of its endpoint. Wrong ones would cause no error, but arrive empty.</summary>
public static class EndpointRecords
{
    static readonly Lazy<ILookup<ApiName, Type>> records = new(() =>
        typeof(EndpointRecords)
            .Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributes<EndpointAttribute>().Select(mark => (mark.Name, Type: type)))
            .ToLookup(each => each.Name, each => each.Type)
    );

    /// <summary>
    /// In development builds, throws when an endpoint has no path, or is called or answered with other records than its own.
    /// </summary>
    [Conditional("DEBUG")]
    public static void Check(ApiName name, Type request, Type answer)
    {
        if (!ApiDictionary.All.Contains(name))
            throw new InvalidOperationException($"{name} has no path in {nameof(ApiDictionary)}.");
        Check(name, request, typeof(IRequest), typeof(RequestBase));
        Check(name, answer, typeof(IResult), typeof(EmptyRepository));
    }

    static void Check(ApiName name, Type used, Type kind, Type withoutOne)
    {
        Type[] own = [.. records.Value[name].Where(kind.IsAssignableFrom).DefaultIfEmpty(withoutOne)];
        if (!own.Contains(used))
            throw new InvalidOperationException($"{name} uses {own[0].Name}: {used.Name} has no [Endpoint] that names it.");
    }
}
