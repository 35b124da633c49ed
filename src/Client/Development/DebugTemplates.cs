namespace VEM.Development;

/// <summary>
/// The templates of the development tools. They are embedded in the assembly of debug builds, and so not part of a release.
/// </summary>
public static class DebugTemplates
{
    public static IEnumerable<string> All =>
        typeof(DebugTemplates).Assembly.GetManifestResourceNames().Where(name => name.StartsWith("Debug/"));

    public static Template Get(string path)
    {
        if (Templates.Get(path) is { } known)
            return known;
        using Stream stream = typeof(DebugTemplates).Assembly.GetManifestResourceStream(path)
            ?? throw new FileNotFoundException($"There is no template {path}.");
        return Templates.Read(path, new StreamReader(stream).ReadToEnd());
    }
}
