using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>
/// The hash of the code that makes a kind of content. It is part of the fingerprint of each file, so that changed code makes the files
/// again.
/// </summary>
public static class CodeFingerprint
{
    /// <summary>Covers only the files that the type's project lists as <c>ShapingCode</c> of the type's namespace.</summary>
    public static string Of(Type type) =>
        type.Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().SingleOrDefault(data => data.Key == type.Namespace)?.Value
        ?? throw new InvalidOperationException($"No ShapingCode is listed for {type.Namespace}.");
}
