/*
 * Checks how content is downloaded, cached, updated and shared, mostly by running a Catalogue
 * against a ContentServer on this machine. Such a test publishes bundles, calls StartGame and then
 * loads through the Load helper or through Download. Each StartGame opens a new Catalogue over the
 * same cache folder, so a second call acts as a restart with whatever the first left on the disk.
 * The server's switches cause the failures, and its BundleRequests tell what was asked for. The
 * tests of BundleCache and CatalogueIndex need no server and work in a temporary folder or in
 * memory.
 */
using Xunit;

namespace VEM.Engine.Tests;

public sealed class CatalogueTests
{
    static readonly byte[] large = new byte[300_000];

    /// <summary>
    /// The fixed seed gives the same bytes in each run. Tests can share the array as their expected
    /// value because Publish passes clones to the bundle writer.
    /// </summary>
    static CatalogueTests() => new Random(1).NextBytes(large);

    [Fact]
    public void Assets_are_found_by_key_and_label_and_downloaded_once() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish(
                ("preload", [("Assets/a.txt", "あ"u8.ToArray()), ("Assets/b.txt", "い"u8.ToArray())]),
                ("vem_g", [("Assets/large", large)])
            );
            Catalogue catalogue = await server.StartGame();

            // Has knows keys but not labels, so the label "preload" gives false.
            Assert.Equal((true, false), (catalogue.Has("Assets/b.txt"), catalogue.Has("preload")));
            Assert.Equal(["Assets/a.txt", "Assets/b.txt"], catalogue.Locate("preload").Select(asset => asset.Key));
            Assert.Empty(catalogue.Locate("vem_r"));

            AssetLocation[] both = [.. catalogue.Locate("preload"), .. catalogue.Locate("vem_g")];
            // Each of the two kana takes 3 bytes in UTF-8, so the sum is 3 + 3 + 300,000.
            Assert.Equal(300_006, catalogue.DownloadSize(both));
            BundleDownload download = catalogue.Download(both);
            await download;
            Assert.Equal((ContentStatus.Succeeded, 300_006), (download.Status, download.Progress.DownloadedBytes));
            Assert.Equal(0, catalogue.DownloadSize(both));

            // From here on, both the catalogue and the text can only come from the cache folder.
            server.GoOffline();
            Assert.Equal("い", (await Load<string>(await server.StartGame(), "Assets/b.txt")).Value);
        });

    [Fact]
    public void A_download_that_was_cut_off_goes_on_where_it_ended() =>
        GameThread.Run(async () =>
        {
            // The server sends 100,000 of the 300,000 bytes, waits until they are in a .part file,
            // breaks off and resets CutAfter, so the next request is answered normally.
            using var server = new ContentServer { CutAfter = 100_000 };
            server.Publish(("all", [("large", large)]));

            AssetLoad<byte[]> load = await Load<byte[]>(await server.StartGame(), "large");

            Assert.Equal(large, load.Value);
            // The first request has no range, and the second asks only for the bytes still
            // missing.
            Assert.Equal(["", "bytes=100000-"], server.BundleRequests);
        });

    [Fact]
    public void A_download_begins_anew_when_it_goes_on_at_the_wrong_place() =>
        GameThread.Run(async () =>
        {
            // After the cut, the request with a range gets a partial answer that starts at byte 5
            // instead of 100,000. Joining it to the first part would spoil the bundle, so a third
            // request without a range has to follow.
            using var server = new ContentServer { CutAfter = 100_000, IsMisplacing = true };
            server.Publish(("all", [("large", large)]));

            AssetLoad<byte[]> load = await Load<byte[]>(await server.StartGame(), "large");

            Assert.Equal(large, load.Value);
            Assert.Equal(["", "bytes=100000-", ""], server.BundleRequests);
        });

    [Fact]
    public void A_bundle_damaged_on_the_disk_is_fetched_again() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish(("all", [("large", large)]));
            await Load<byte[]>(await server.StartGame(), "large");
            string file = Directory.GetFiles(server.CacheFolder, "*.bundle", SearchOption.AllDirectories).Single();
            // One flipped bit in the middle leaves the length as it was, so only a check of the
            // content can notice the damage.
            byte[] damaged = ContentServer.Damage(File.ReadAllBytes(file));
            // Replace the file instead of changing it, because the first game still has it open.
            File.Move(file, file + ".old");
            File.WriteAllBytes(file, damaged);

            Assert.Equal(large, (await Load<byte[]>(await server.StartGame(), "large")).Value);
            // One request comes from each of the two games.
            Assert.Equal(2, server.BundleRequests.Length);
        });

    [Fact]
    public void A_bundle_with_a_wrong_hash_is_refused_and_not_kept() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer { IsDamaging = true };
            server.Publish(("all", [("large", large)]));
            Catalogue catalogue = await server.StartGame();

            AssetLoad<byte[]> load = await Load<byte[]>(catalogue, "large");
            Assert.Equal((ContentStatus.Failed, null), (load.Status, load.Value));
            // The full size is still to be downloaded, so none of the refused bytes count as
            // present.
            Assert.Equal(catalogue.DownloadSize(catalogue.Locate("all")), large.Length);

            // The same catalogue is used again, which shows that a failed load does not block a
            // later one for the same key.
            server.IsDamaging = false;
            Assert.Equal(large, (await Load<byte[]>(catalogue, "large")).Value);
        });

    [Fact]
    public void A_bundle_that_does_not_end_fills_no_disk() =>
        GameThread.Run(async () =>
        {
            // The server writes the bundle repeatedly until the request is aborted, so the test
            // only ends if the game itself stops reading.
            using var server = new ContentServer { IsEndless = true };
            server.Publish(("all", [("large", large)]));

            AssetLoad<byte[]> load = await Load<byte[]>(await server.StartGame(), "large");

            Assert.Equal(ContentStatus.Failed, load.Status);
            // The second attempt has no range either: what came too much is thrown away, not
            // continued.
            Assert.Equal(["", ""], server.BundleRequests);
            Assert.Empty(Directory.GetFiles(server.CacheFolder, "*.part", SearchOption.AllDirectories));
        });

    [Fact]
    public void Without_a_connection_a_load_tells_the_web_error() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish("a.txt", "a");
            Catalogue catalogue = await server.StartGame();
            // Going offline only after the start leaves a catalogue that knows the asset while its
            // bundle is not on the disk yet.
            server.GoOffline();

            AssetLoad<string> load = await Load<string>(catalogue, "a.txt");
            BundleDownload download = catalogue.Download(catalogue.Locate("all"));
            await download;

            Assert.StartsWith(WebRequest.NoConnection, ErrorOf(load.Error));
            Assert.StartsWith(WebRequest.NoConnection, ErrorOf(download.Error));
            await Assert.ThrowsAsync<RemoteException>(catalogue.HasUpdate);

            // A load or download may wrap the failure, so the innermost exception is examined.
            // HasUpdate above throws the RemoteException itself.
            static string? ErrorOf(Exception? error) => Assert.IsType<RemoteException>(error?.GetBaseException()).Request?.Error;
        });

    [Fact]
    public void A_lost_connection_ends_a_download_before_every_bundle_was_tried() =>
        GameThread.Run(async () =>
        {
            // Only requests for bundles are broken off, so the catalogue still arrives and the
            // game can start.
            using var server = new ContentServer { IsRefusing = true };
            server.Publish([.. Enumerable.Range(0, 60).Select(i => ($"label{i}", new[] { ($"{i}.txt", "a"u8.ToArray()) }))]);
            Catalogue catalogue = await server.StartGame();

            BundleDownload download = catalogue.Download(Enumerable.Range(0, 60).SelectMany(i => catalogue.Locate($"label{i}")));
            await download;

            Assert.Equal(ContentStatus.Failed, download.Status);
            // Retries count as requests too, so fewer than 60 requests prove that some bundles
            // were not tried at all.
            Assert.InRange(server.BundleRequests.Length, 1, 59);
        });

    [Fact]
    public void An_update_brings_new_content_and_leaves_what_is_in_use() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish("a.txt", "old");
            Catalogue catalogue = await server.StartGame();
            AssetLoad<string> old = await Load<string>(catalogue, "a.txt");
            Assert.False(await catalogue.HasUpdate());

            server.Publish("a.txt", "new");
            // The restarted game takes the catalogue from its cache. It therefore still loads
            // "old" and reports an update, although the server already has "new".
            catalogue = await server.StartGame();
            old = await Load<string>(catalogue, "a.txt");
            Assert.True(await catalogue.HasUpdate());
            await catalogue.Update();

            // The handle from before the update keeps its value, while a new load of the same key
            // gets the new content.
            Assert.Equal(("old", "new"), (old.Value, (await Load<string>(catalogue, "a.txt")).Value));
            // Another restart finds no update, so the new catalogue was stored in the cache and
            // not only held in memory.
            Assert.False(await (await server.StartGame()).HasUpdate());
        });

    [Fact]
    public void A_catalogue_of_a_later_form_leaves_the_present_one() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish("a.txt", "a");
            Catalogue catalogue = await server.StartGame();
            // The hash belongs to the unreadable data, so the update is noticed and fails only
            // when the catalogue is read.
            server.PublishLaterForm();
            Assert.True(await catalogue.HasUpdate());
            await Assert.ThrowsAsync<RemoteException>(catalogue.Update);
            Assert.Equal("a", (await Load<string>(catalogue, "a.txt")).Value);
        });

    /// <summary>
    /// An asset that records its disposal, so that the test can see when the catalogue lets go of
    /// it.
    /// </summary>
    sealed class Probe(string text) : IDisposable
    {
        public string Text { get; } = text;
        public bool IsDisposed { get; private set; }

        public void Dispose() => IsDisposed = true;
    }

    [Fact]
    public void Users_share_an_asset_until_the_last_has_released_it_and_its_rest_is_over() =>
        GameThread.Run(async () =>
        {
            AssetReaders.Register(source => new Probe(source.Text()));
            using var server = new ContentServer();
            server.Publish(("all", [("a", "a"u8.ToArray()), ("b", "b"u8.ToArray())]));
            // No bytes may rest, yet the asset released last stays until another one is used, as
            // the steps below show.
            Catalogue catalogue = await server.StartGame(restingBytes: 0);

            AssetLoad<Probe> first = catalogue.Load<Probe>("a");
            // This load begins before the first has ended. Awaiting only the first must fill both
            // handles with one object.
            AssetLoad<Probe> second = catalogue.Load<Probe>("a");
            await first;
            Probe probe = first.Value!;
            Assert.Same(probe, second.Value);
            first.Release();
            // A second release of the same handle must not count, or it would take away the share
            // that the second handle still holds.
            first.Release();
            Assert.Equal((false, null), (probe.IsDisposed, first.Value));

            second.Release();
            AssetLoad<Probe> again = catalogue.Load<Probe>("a");
            // The value is there without an await, because the released asset was still resting.
            Assert.Same(probe, again.Value);

            again.Release();
            (await Load<Probe>(catalogue, "b")).Release();
            // Loading and releasing "b" ended the rest of "a", so the next load has to read a new
            // object.
            Assert.True(probe.IsDisposed);
            Assert.NotSame(probe, (await Load<Probe>(catalogue, "a")).Value);
        });

    /// <summary>
    /// Makes home_1, home_2 and so on, each last used the given number of days ago, and starts a
    /// cache on them. The values 151, 149, 10 make home_1 the oldest.
    /// </summary>
    static BundleCache CacheUsedBefore(TestFolder folder, params int[] days)
    {
        Directory.CreateDirectory(folder["home"]);
        foreach (var (index, ago) in days.Index())
        {
            string file = folder[$"home/home_{index + 1}.bundle"];
            File.WriteAllText(file, "");
            // The time of the last write stands for the last use. It is set after writing, because
            // writing sets it to now.
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-ago));
        }
        return Start(folder);
    }

    /// <summary>
    /// Opens a cache and waits up to a minute until it is ready, so that old bundles are already
    /// gone when a test looks.
    /// </summary>
    static BundleCache Start(TestFolder folder)
    {
        var cache = new BundleCache(folder.Path);
        Assert.True(SpinWait.SpinUntil(() => cache.IsReady, 60_000));
        return cache;
    }

    [Fact]
    public void A_clock_that_is_years_ahead_removes_no_bundles()
    {
        using var folder = new TestFolder();
        // Both ages are far beyond 150 days, yet both bundles stay. Versions lists the one used
        // last first.
        Assert.Equal(["home_2", "home_1"], CacheUsedBefore(folder, 1001, 1000).Versions("home"));
        // Now one bundle is fresh, and still the other is not removed at the next start.
        File.SetLastWriteTimeUtc(folder["home/home_2.bundle"], DateTime.UtcNow);
        Assert.Equal(["home_2", "home_1"], Start(folder).Versions("home"));
    }

    [Fact]
    public void A_bundle_unused_for_150_days_is_removed()
    {
        using var folder = new TestFolder();
        BundleCache cache = CacheUsedBefore(folder, 151, 149, 10);
        Assert.Equal(["home_3", "home_2"], cache.Versions("home"));
        // 151 days was too old and 149 was not. Marking home_2 as used moves it ahead of home_3,
        // which was used 10 days ago.
        cache.MarkAsUsed("home", "home_2");
        Assert.Equal(["home_2", "home_3"], cache.Versions("home"));
        // This name leads out of the cache and back to its own existing folder, and still gives no
        // versions.
        Assert.Empty(cache.Versions("../" + Path.GetFileName(folder.Path)));
    }

    [Fact]
    public void Files_that_the_game_has_open_can_be_cleared() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            server.Publish(("all", [("large", large)]));
            Catalogue catalogue = await server.StartGame();
            await Load<byte[]>(catalogue, "large");

            // The result is not the number of removed files: the next test expects 0 as well,
            // where five files go.
            Assert.Equal(0, catalogue.Cache.Clear());
        });

    [Fact]
    public void Clearing_removes_what_was_downloaded_and_nothing_else()
    {
        string[] downloads = ["catalogue.bin", "catalogue.hash", "home/home_1.bundle", "home/home_2.bundle.part", "mixed/mixed_1.bundle"];
        // Each of these misses the pattern of a download in one respect: the prefix equal to its
        // folder's name, the extension or the depth.
        string[] foreign = ["notes.txt", "mixed/own.bundle", "mixed/mixed_1.txt", "Recipes/Items/1.json", "Recipes/a/Recipes_1.bundle"];
        using var folder = new TestFolder();
        foreach (string file in downloads.Concat(foreign))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(folder[file])!);
            File.WriteAllText(folder[file], "");
        }
        Directory.CreateDirectory(folder["empty"]);

        Assert.Equal(0, new BundleCache(folder.Path).Clear());

        // Both sides are sorted because the order of GetFiles is not fixed, and full paths make
        // the separators alike.
        Assert.Equal(
            foreign.Select(file => Path.GetFullPath(folder[file])).Order(),
            Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories).Order()
        );
        // A folder that clearing has emptied goes too, but one that was empty before stays.
        Assert.Equal((false, true), (Directory.Exists(folder["home"]), Directory.Exists(folder["empty"])));
    }

    /// <summary>Both names become parts of a path on the player's disk.</summary>
    [Theory]
    [InlineData("home", "home_1", true)]
    [InlineData("../home", "home_1", false)]
    [InlineData("home", "/tmp/home_1", false)]
    [InlineData("home", @"..\home_1", false)]
    [InlineData("..", "home_1", false)]
    [InlineData("home", "", false)]
    [InlineData("home\n", "home_1", false)]
    public void A_catalogue_names_no_file_outside_the_cache(string name, string version, bool isValid)
    {
        // Writing accepts bad names without complaint, so it stands outside the assertion. The
        // check belongs to Read, which handles what arrives from elsewhere.
        var written = new MemoryStream();
        new CatalogueIndex([new BundleLocation(name, version, 0, new byte[32], [], [])]).Write(written);
        if (isValid)
            Assert.Equal(version, CatalogueIndex.Read(written.ToArray()).Bundles.Single().Version);
        else
            Assert.Throws<InvalidDataException>(() => CatalogueIndex.Read(written.ToArray()));
    }

    /// <summary>
    /// Waits for a load and returns its handle rather than its value, so that tests can also
    /// examine the status and error. A failed load does not throw here, and the caller holds the
    /// share.
    /// </summary>
    static async Task<AssetLoad<T>> Load<T>(Catalogue catalogue, string key)
        where T : class
    {
        AssetLoad<T> load = catalogue.Load<T>(key);
        await load;
        return load;
    }
}
