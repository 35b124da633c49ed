using System.Diagnostics;
using System.Reflection;

namespace VEM.Desktop;

/// <summary>
/// The content of a game that is told of none. A package has it beside the program. A game that was built from its project makes it there:
/// at once what its title needs, and the downloads while it is open.
/// </summary>
static class OwnContent
{
    public static PlayOptions Add(PlayOptions options)
    {
        string packed = Path.Combine(AppContext.BaseDirectory, "build");
        if (Directory.Exists(packed) || Built("ContentTool") is not { } tool)
            return options with { Build = packed };
        using (Process making = Process.Start(ContentMaking.Run(tool, "built-in"))!)
            making.WaitForExit();
        return options with { Build = Path.GetFullPath(Built("Content")!), ContentTool = tool };
    }

    /// <summary>A path that the build has written down.</summary>
    static string? Built(string name) =>
        typeof(OwnContent).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().FirstOrDefault(each => each.Key == name)?.Value;
}
