using System.Reflection;

namespace VEM.Harness;

/// <summary>Where the project's files are, for tools and tests.</summary>
public static class Project
{
    public static string Root { get; } = FindRoot();
    public static string Content => Path.Combine(Root, "content");
    public static string Build => Path.Combine(Root, "build");

    // Written down by the build, which may put the programs anywhere.
    static string FindRoot() =>
        Path.GetFullPath(
            typeof(Project).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(each => each.Key == "ProjectRoot").Value!
        );
}
