using System.Diagnostics;
using VEM.Engine;
using VEM.Harness;

namespace VEM.Bench;

static class FinishedContent
{
    /// <summary>Returns the size of the download in megabytes, by folder, with the largest first.</summary>
    public static (string Name, double Size)[] Download() =>
        [
            .. CatalogueIndex
                .Read(CatalogueFile.Read(Path.Combine(Project.Build, "bundles"))!)
                .Bundles.SelectMany(bundle => bundle.Assets)
                .GroupBy(asset => asset.Key.Replace("AssetBundles/", "").Split('/')[1])
                .Select(folder => (folder.Key, folder.Sum(asset => (double)asset.Length) / (1 << 20)))
                .OrderByDescending(folder => folder.Item2),
        ];

    /// <summary>Builds all content in a temporary folder, without the results of earlier builds.</summary>
    /// <returns>The time in seconds.</returns>
    public static double FromNothing()
    {
        DirectoryInfo root = Directory.CreateTempSubdirectory("pelloran");
        try
        {
            // The content tool recognises a project's folder by these two entries.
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
