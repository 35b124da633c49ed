using System.Reflection;

namespace VEM.Network.Domain;

/// <summary>The path of an endpoint, appended to the server's base address.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class PathAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>The path of a page for the web view. All other endpoints answer with JSON.</summary>
public sealed class PageAttribute(string path) : PathAttribute(path);

/// <summary>The path of every endpoint.</summary>
public sealed class ApiDictionary
{
    static readonly Dictionary<ApiName, PathAttribute> paths = ReadPaths();

    /// <summary>Every endpoint that has a path, pages included.</summary>
    public static IReadOnlyCollection<ApiName> All => paths.Keys;

    /// <summary>Whether the endpoint is a page for the web view rather than a call with a JSON body.</summary>
    public static bool IsPage(ApiName apiName) => paths.GetValueOrDefault(apiName) is PageAttribute;

    /// <summary>The path; null for values without one (<see cref="ApiName.Common"/>, <see cref="ApiName.Max"/>).</summary>
    public string? GetApiPath(ApiName apiName) => paths.GetValueOrDefault(apiName)?.Path;

    static Dictionary<ApiName, PathAttribute> ReadPaths()
    {
        var paths = new Dictionary<ApiName, PathAttribute>();
        foreach (FieldInfo field in typeof(ApiName).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            if (field.GetCustomAttribute<PathAttribute>() is { } path && IsAllowed(path.Path))
                paths[(ApiName)field.GetRawConstantValue()!] = path;
        }
        return paths;
    }

    /// <summary>
    /// Returns whether this build knows a path. The calls for development can change all data of a player, so players' builds of client and
    /// server don't know them.
    /// </summary>
    static bool IsAllowed(string path)
    {
#if DEBUG
        return true;
#else
        return !path.StartsWith("/api/debug/", StringComparison.Ordinal);
#endif
    }
}
