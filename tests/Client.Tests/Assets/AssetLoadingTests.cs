/*
 * Publishes small bundles on a content server owned by the test, loads them through AssetWrapper,
 * and checks who shares an asset, when it leaves the memory and how a faulty bundle is fetched
 * again. Start publishes the files and puts the resulting catalogue into Catalogue.Main, and Load
 * then asks for them by short name. Probe makes the hidden steps visible: it counts how often an
 * asset is read and remembers whether it was disposed. An unused asset leaves only when another
 * one is loaded, so the tests load a second asset before they look.
 */
using System.Text;
using SkiaSharp;
using VEM.Engine.Tests;

namespace VEM.Tests;

/// <summary>Tests of loading assets from a real content server, even when it fails.</summary>
public sealed class AssetLoadingTests : ClientTestBase
{
    /// <summary>
    /// Start and Load both put this before a name, so the tests can use short names. Paths inside
    /// templates need it written out.
    /// </summary>
    const string Path = "Assets/Test/";

    readonly ContentServer server = new();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// All files go into one bundle, so loading several of them doesn't by itself explain more than
    /// one bundle request.
    /// </summary>
    void Start(params (string Name, byte[] Data)[] files)
    {
        server.Publish(("all", [.. files.Select(file => (Path + file.Name, file.Data))]));
        Catalogue.Main = Host.Await(server.StartGame());
    }

    static (string, byte[]) Text(string name, string text) => (name, Encoding.UTF8.GetBytes(text));

    IDisposableAsset<T>? Load<T>(string name)
        where T : class => Host.Await(AssetWrapper<T>.Load(Path + name));

    sealed class Probe : IDisposable
    {
        /// <summary>
        /// Counts the probes made since StartWithProbes set it to zero. It is static because the
        /// reader makes the probes, out of the test's reach.
        /// </summary>
        public static int Read;

        public Probe() => Read++;

        public bool IsGone { get; private set; }

        public void Dispose() => IsGone = true;
    }

    void StartWithProbes()
    {
        Probe.Read = 0;
        AssetReaders.Register(_ => new Probe());
        Start(Text("a", "a"), Text("b", "b"));
    }

    /// <summary>Loads and releases another asset, so that assets that were unused before leave the memory.</summary>
    void LoadAndGiveBackAnother() => Load<Probe>("b")!.Dispose();

    [Fact]
    public void Concurrent_loads_of_one_path_share_one_load()
    {
        // The caller that began the load is the one that cancels. It gets null, but the other two
        // must still receive the same wrapper, with two references and a single read.
        StartWithProbes();
        using var cancelled = new CancellationTokenSource();
        Task<IDisposableAsset<Probe>?>[] loads =
        [
            AssetWrapper<Probe>.Load(Path + "a", cancelled.Token),
            AssetWrapper<Probe>.Load(Path + "a"),
            AssetWrapper<Probe>.Load(Path + "a"),
        ];
        cancelled.Cancel();
        IDisposableAsset<Probe>?[] assets = Host.Await(Task.WhenAll(loads));
        Assert.Null(assets[0]);
        Assert.Same(assets[1], assets[2]);
        Assert.Equal((2, 1), (assets[1]!.ReferenceCount, Probe.Read));
        Assert.Single(server.BundleRequests);
    }

    [Fact]
    public void An_asset_lives_until_its_last_user_has_given_it_back()
    {
        StartWithProbes();
        IDisposableAsset<Probe> first = Load<Probe>("a")!;
        // This second reference is given back by path in the next line. One reference is left, so
        // the asset must survive the load of another.
        Load<Probe>("a");
        AssetWrapper<Probe>.ReleaseCache(Path + "a");
        LoadAndGiveBackAnother();
        Assert.False(first.Value.IsGone);

        first.Dispose();
        LoadAndGiveBackAnother();
        Assert.True(first.Value.IsGone);
        Assert.False(Load<Probe>("a")!.Value.IsGone);
    }

    [Fact]
    public void Beginning_anew_leaves_what_is_in_use()
    {
        StartWithProbes();
        IDisposableAsset<Probe> used = Load<Probe>("a")!;
        // After this, the same path gives a new wrapper, while the old one stays valid for its
        // user. Its value alone is still enough to give it back, as the end of the test shows.
        AssetWrapper<Probe>.Release();
        IDisposableAsset<Probe> later = Load<Probe>("a")!;
        AssetWrapper<Probe>.ReleaseCache(later);
        LoadAndGiveBackAnother();
        Assert.NotSame(used, later);
        Assert.False(used.Value.IsGone);

        AssetWrapper<Probe>.ReleaseCache(used.Value);
        LoadAndGiveBackAnother();
        Assert.True(used.Value.IsGone);
    }

    public enum Fault
    {
        CutDownload,
        DamagedOnTheWay,
        DamagedOnTheDisk,
    }

    [Theory]
    [InlineData(Fault.CutDownload, "bytes=[1-9]")]
    [InlineData(Fault.DamagedOnTheWay, "$")]
    [InlineData(Fault.DamagedOnTheDisk, "$")]
    public void A_faulty_bundle_is_mended(Fault fault, string secondRequest)
    {
        // Random bytes hardly compress, so the bundle stays well above the 100,000 bytes after
        // which the download is cut. The fixed seed makes each run equal.
        byte[] data = new byte[300_000];
        new Random(1).NextBytes(data);
        server.CutAfter = fault == Fault.CutDownload ? 100_000 : null;
        server.DamageNext = fault == Fault.DamagedOnTheWay;
        Start(("data", data));
        // The disk case first needs a good download to fill the cache. Then the cached file is
        // damaged and the game started again, so here too the second request is the repair.
        if (fault == Fault.DamagedOnTheDisk)
        {
            Load<byte[]>("data")!.Dispose();
            string file = Directory.GetFiles(server.CacheFolder, "*.bundle", SearchOption.AllDirectories).Single();
            File.WriteAllBytes(file, ContentServer.Damage(File.ReadAllBytes(file)));
            Catalogue.Main = Host.Await(server.StartGame());
        }
        Assert.Equal(data, Load<byte[]>("data")!.Value);
        Assert.Equal(2, server.BundleRequests.Length);
        // A cut download must resume at a byte other than 0. For a damaged bundle the pattern
        // becomes "^$", so the second request must name no range.
        Assert.Matches($"^{secondRequest}", server.BundleRequests[1]);
    }

    [Fact]
    public void A_template_brings_its_pictures_and_keeps_them()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(2, 2));
        using SKImage picture = surface.Snapshot();
        // The picture lies in another bundle and is reached through two templates, so loading the
        // outer one has to follow both steps.
        server.Publish(
            (
                "all",
                [
                    (Path + "outer.prefab", Encoding.UTF8.GetBytes($"<Group><Use template=\"{Path}inner.prefab\"/></Group>")),
                    (Path + "inner.prefab", Encoding.UTF8.GetBytes($"<Image sprite=\"{Path}dot.png\"/>")),
                ]
            ),
            ("pictures", [(Path + "dot.png", PackedPicture.Pack(picture))])
        );
        Catalogue.Main = Host.Await(server.StartGame());
        IDisposableAsset<Template> template = Load<Template>("outer.prefab")!;
        Sprite sprite = template.Value.Instantiate(Root).GetInChildren<Image>()!.Sprite!;
        // Giving back the inner template must not take the picture away, because the outer one
        // still needs it.
        Load<Template>("inner.prefab")!.Dispose();
        Assert.Equal(2, sprite.Image.Width);
        Assert.Same(sprite, Load<Sprite>("dot.png")!.Value);
    }
}
