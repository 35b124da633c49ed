using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>The hash of the code that makes a kind of content. It is part of the content's fingerprints, so changed code makes it anew.</summary>
public static class CodeFingerprint
{
    /// <summary>Changes with the text of the files that the type's project lists as <c>ShapingCode</c>, and with nothing else.</summary>
    public static string Of(Type type) =>
        type.Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().SingleOrDefault(data => data.Key == nameof(CodeFingerprint))?.Value
        ?? throw new InvalidOperationException($"The project of {type.Name} lists no ShapingCode.");
}
