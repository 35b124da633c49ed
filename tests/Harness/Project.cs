using System.Reflection;

namespace VEM.Harness;

/// <summary>The project's folders, for tools and tests.</summary>
public static class Project
{
    public static string Root { get; } = FindRoot();
    public static string Content => Path.Combine(Root, "content");
    public static string Build => Path.Combine(Root, "build");

    // The build writes the project's path into the assembly, because the programs can be in any folder.
    static string FindRoot() =>
        Path.GetFullPath(
            typeof(Project).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(each => each.Key == "ProjectRoot").Value!
        );
}
