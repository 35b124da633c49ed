using System.Diagnostics;
using System.Reflection;

namespace VEM.Desktop;

/// <summary>
/// Finds the content if no option names it. A package contains it. A game that was built from the project makes it: what the title needs
/// before the start, and the downloads while the game runs. A debug build also keeps the player's data apart from that of the installed game.
/// </summary>
static class DefaultContent
{
    public static PlayOptions Add(PlayOptions options)
    {
        string packed = Path.Combine(AppContext.BaseDirectory, "build");
        if (Directory.Exists(packed) || Built("ContentTool") is not { } tool)
            return options with { BuildFolder = packed };
        using (Process making = Process.Start(ContentMaking.Run(tool, "built-in"))!)
            making.WaitForExit();
        return options with { BuildFolder = Path.GetFullPath(Built("Content")!), ContentTool = tool, Data = options.Data ?? Built("Data") };
    }

    /// <summary>Returns a path that the build has written into the program.</summary>
    static string? Built(string name) =>
        typeof(DefaultContent).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().FirstOrDefault(each => each.Key == name)?.Value;
}
