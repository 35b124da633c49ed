using Xunit;

namespace VEM.Engine.Tests;

/// <summary>Tests of save folders from somebody else, in which the names of the game's files are links to files of the player.</summary>
public sealed class FileLinkTests : IDisposable
{
    readonly TestFolder folder = new();

    public FileLinkTests() => File.WriteAllText(folder["letter.txt"], "Dear …");

    void Link(string name)
    {
        // Windows lets only administrators and developers make links.
        if (!OperatingSystem.IsWindows())
            File.CreateSymbolicLink(Path.Combine(folder.Path, name), folder["letter.txt"]);
    }

    [Fact]
    public void Saving_settings_leaves_the_players_files_alone()
    {
        foreach (string name in (string[])["settings.json", "settings.json.new", "settings.json.bak", "settings.json.unreadable"])
            Link(name);
        var store = new PreferenceStore(folder["settings.json"]);
        for (int value = 1; value <= 3; value++)
        {
            store.Set("value", value);
            store.Save();
            Assert.True(store.FinishSaving());
        }
        Assert.Equal(3, new PreferenceStore(folder["settings.json"]).GetInt("value"));
    }

    [Fact]
    public void The_log_leaves_the_players_files_alone()
    {
        Link("log.txt");
        Directory.CreateDirectory(folder["log.old.txt"]);
        using (var log = new LogFile(folder["log.txt"]))
            log.WriteLine("started");
        Assert.Contains("started", File.ReadAllText(folder["log.txt"]));
    }

    [Fact]
    public void Downloads_leave_the_players_files_alone() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish("a.txt", "a");
            Catalogue catalogue = await server.StartGame();
            string bundle = catalogue.Locate("all").Single().Bundle!.PathIn(server.CacheFolder);
            Directory.CreateDirectory(Path.GetDirectoryName(bundle)!);
            foreach (string file in (string[])[bundle + ".part", .. CatalogueFiles(server.CacheFolder)])
                Link(file);

            AssetLoad<string> load = catalogue.Load<string>("a.txt");
            await load;
            Assert.Equal("a", load.Value);
            CatalogueFile.Save(server.CacheFolder, [1]);
        });

    static string[] CatalogueFiles(string folder) =>
        [Path.Combine(folder, "catalogue.bin.new"), Path.Combine(folder, "catalogue.hash.new")];

    public void Dispose()
    {
        Assert.Equal("Dear …", File.ReadAllText(folder["letter.txt"]));
        folder.Dispose();
    }
}
