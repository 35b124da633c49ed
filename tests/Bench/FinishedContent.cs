using System.Diagnostics;
using VEM.Engine;
using VEM.Harness;

namespace VEM.Bench;

static class FinishedContent
{
    /// <summary>The megabytes of all bundles, by the first folders of their names and the largest first.</summary>
    public static (string Name, double Size)[] Download() =>
        [
            .. CatalogueIndex
                .Read(CatalogueFile.Read(Path.Combine(Project.Build, "bundles"))!)
                .Bundles.SelectMany(bundle => bundle.Assets)
                .GroupBy(asset => asset.Key.Replace("AssetBundles/", "").Split('/')[1])
                .Select(folder => (folder.Key, folder.Sum(asset => (double)asset.Length) / (1 << 20)))
                .OrderByDescending(folder => folder.Item2),
        ];

    /// <summary>Makes all content in a folder apart, with an empty store.</summary>
    /// <returns>Seconds.</returns>
    public static double FromNothing()
    {
        DirectoryInfo root = Directory.CreateTempSubdirectory("pelloran");
        try
        {
            // By these two the tool knows a project.
            Directory.CreateSymbolicLink(Path.Combine(root.FullName, "content"), Project.Content);
            File.WriteAllText(Path.Combine(root.FullName, "Directory.Packages.props"), "");
            ProcessStartInfo tool = Game.Beside("ContentBuild", "ContentBuild.dll");
            tool.WorkingDirectory = tool.Environment["XDG_CACHE_HOME"] = root.FullName;
            var clock = Stopwatch.StartNew();
            Game.Run(tool);
            return clock.Elapsed.TotalSeconds;
        }
        finally
        {
            root.Delete(recursive: true);
        }
    }
}
