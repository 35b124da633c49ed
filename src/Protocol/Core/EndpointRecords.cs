using System.Diagnostics;
using System.Reflection;

namespace VEM.Network.Domain;

/// <summary>Checks that a call uses the records of its endpoint. Wrong ones would cause no error, but arrive empty.</summary>
public static class EndpointRecords
{
    static readonly Lazy<ILookup<ApiName, RecordsAttribute>> rows = new(() =>
        typeof(ApiName)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .SelectMany(field =>
                field.GetCustomAttributes<RecordsAttribute>().Select(row => (Name: (ApiName)field.GetRawConstantValue()!, Row: row))
            )
            .ToLookup(each => each.Name, each => each.Row)
    );

    /// <summary>
    /// In development builds, throws when an endpoint has no path, or is called or answered with other records than its own.
    /// </summary>
    [Conditional("DEBUG")]
    public static void Check(ApiName name, Type request, Type answer)
    {
        if (!ApiDictionary.All.Contains(name))
            throw new InvalidOperationException($"{name} has no path in {nameof(ApiDictionary)}.");
        if (!rows.Value[name].Any(row => row.Request == request && row.Answer == answer))
            throw new InvalidOperationException($"In {nameof(ApiName)}, {name} has no Records<{request.Name}, {answer.Name}>.");
    }

    /// <summary>
    /// In development builds, throws when an endpoint isn't answered with what its record has in the field <c>result</c>.
    /// </summary>
    /// <param name="result">Null for an answer without a result.</param>
    [Conditional("DEBUG")]
    public static void CheckResult(ApiName name, Type request, Type? result)
    {
        if (!ApiDictionary.All.Contains(name))
            throw new InvalidOperationException($"{name} has no path in {nameof(ApiDictionary)}.");
        if (!rows.Value[name].Any(row => row.Request == request && row.Answer.GetField("result")?.FieldType == result))
            throw new InvalidOperationException($"{name} has no row with {request.Name} and the result {result?.Name ?? "none"}.");
    }
}
