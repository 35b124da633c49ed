using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>Code is part of what makes a picture or a sound, so it is part of their fingerprints.</summary>
public static class CodeFingerprint
{
    /// <summary>Changes with the text of the files that the type's project lists as <c>ShapingCode</c>, and with nothing else.</summary>
    public static string Of(Type type) =>
        type.Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().SingleOrDefault(data => data.Key == nameof(CodeFingerprint))?.Value
        ?? throw new InvalidOperationException($"The project of {type.Name} lists no ShapingCode.");
}
