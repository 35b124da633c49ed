/*
 * Tests the content build from sources to what the game loads. Write puts sources below a
 * temporary root, Build runs a new ContentBuild there, and Open or a ResourcePack reads the result
 * back. Only the files on disk connect two builds of one test, which lets the tests show what is
 * reused, made again or recovered. Open needs a finished build, because it reads the key file from
 * the build folder.
 */
using System.Text;
using System.Text.Json;
using SkiaSharp;
using VEM.Engine;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class ContentBuildTests : IDisposable
{
    /// <summary>
    /// The picture measures 20 by 10 units and has four different borders, so swapped sides would
    /// show.
    /// </summary>
    const string Square =
        """<svg xmlns="http://www.w3.org/2000/svg" width="20" height="10" data-border="4 3 2 1"><path d="M0 0H20V10H0z"/></svg>""";

    const string Scene = """
        <svg xmlns="http://www.w3.org/2000/svg" width="150" height="100">
          <circle cx="60" cy="50" r="44" fill="#e8b54c" stroke="#1d2555" stroke-width="2"/>
          <path d="M40 90L100 8L146 80z" fill="#3f80e0" opacity="0.6"/>
        </svg>
        """;

    readonly string root = Directory.CreateTempSubdirectory("pelloran-test-").FullName;

    /// <summary>
    /// xUnit makes a new instance for each test and disposes it afterwards, so no test sees
    /// another's folder.
    /// </summary>
    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public async Task Sources_become_what_the_game_loads()
    {
        // The picture and the layout may share the name Kit/Window, since the type asked for in
        // Load tells them apart.
        Write("Resources/Kit/Window.svg", Square);
        Write("Resources/Kit/Window.xml", "<Window/>");
        Write("Assets/Prefabs/Home.xml", "<Home/>");
        Write("Assets/Video/One.mp4.xml", "<VideoClip/>");
        Write("Assets/Sprites/HighQuality/a.svg", Square);
        Assert.Empty(Build().Problems);

        using (var pack = new ResourcePack(Path.Combine(root, "build", "resources.pack")))
        {
            Sprite window = pack.Load<Sprite>("Kit/Window")!;
            // The SVG is drawn with 2 pixels per unit: 20 units become 40 pixels, while the border
            // stays in units.
            Assert.Equal((40, 2, new SKRect(4, 3, 2, 1)), (window.Image.Width, window.PixelsPerUnit, window.Border));
            Assert.Equal("<Window/>", pack.Load<string>("Kit/Window"));
        }

        Catalogue catalogue = await Open();
        // The source ends in .xml, but the game asks for .prefab. In the same way One.mp4.xml is
        // found as One.mp4.
        AssetLoad<string> home = catalogue.Load<string>("Assets/Prefabs/Home.prefab");
        AssetLoad<Sprite> half = catalogue.Load<Sprite>("Assets/Sprites/LowQuality/a.png");
        await Task.WhenAll(home.Completion, half.Completion);
        Assert.Equal("<Home/>", home.Value);
        Assert.True(catalogue.Has("Assets/Video/One.mp4"));
        // The low quality comes from the HighQuality source with half the pixels, 20 instead of
        // 40. Its size stays 20 units, so layouts don't change.
        Assert.Equal((20, 10, 20f), (half.Value!.Image.Width, half.Value.Image.Height, half.Value.Size.X));
    }

    /// <summary>
    /// Returns the given pieces. Without any it throws, which stands for a kit with broken recipes.
    /// </summary>
    sealed class Kit(params ContentPiece[] pieces) : IContentKit
    {
        public IEnumerable<ContentPiece> Pieces(string contentFolder) =>
            pieces.Length > 0 ? pieces : throw new InvalidDataException("no recipes");
    }

    [Fact]
    public async Task Kits_add_their_files_and_a_broken_kit_is_named()
    {
        ContentBuild build = Build(
            new Kit(),
            new Kit(
                new ContentPiece("Resources/Kit/Dot.png", "1", () => SvgPainter.Png(Square)) { PixelsPerUnit = 2 },
                new ContentPiece("Assets/dot.txt", "1", () => "dot"u8.ToArray())
            )
        );
        // The failed kit is named by its type, and the second kit's files are built all the same.
        Assert.Equal(["Kit: no recipes"], build.Problems);
        using var pack = new ResourcePack(Path.Combine(root, "build", "resources.pack"));
        // The PNG is 20 pixels wide, and 2 pixels per unit make that 10 units.
        Assert.Equal(10, pack.Load<Sprite>("Kit/Dot")!.Size.X);
        Assert.True((await Open()).Has("Assets/dot.txt"));
    }

    [Fact]
    public void A_misspelt_key_of_a_recipe_is_named_and_a_misspelt_word_is_found()
    {
        Write(
            "Recipes/Posters/Fair.json",
            """
            [
              { "name": "fair", "cast": [{ "who": 1001001, "animaton": "wait" }] }
            ]
            """
        );
        string problem = Assert.Single(Build().Problems);
        // The 2 is the line of the recipe on which the key stands.
        Assert.Equal("Recipes/Posters/Fair.json(2): Nothing reads the key \"animaton\". Perhaps it is misspelt.", problem);

        var words = new RecipeWords(Path.Combine(root, "content"));
        // Locate adds the place where the quoted word occurs in the recipes. No recipe contains
        // 'run', so that message comes back unchanged.
        Assert.Equal("No cut is called 'wait'. See Recipes/Posters/Fair.json(2).", words.Locate("No cut is called 'wait'."));
        Assert.Equal("No cut is called 'run'.", words.Locate("No cut is called 'run'."));
    }

    [Fact]
    public void A_file_with_two_sources_names_both()
    {
        // The kit below makes the same key. The build must report the clash, even though both
        // contents are equal.
        Write("Assets/dot.txt", "dot");
        string problem = Assert.Single(Build(new Kit(new ContentPiece("Assets/dot.txt", "1", () => "dot"u8.ToArray()))).Problems);
        Assert.Equal("Assets/dot.txt has more than one source: a recipe of Kit and a file in its place below content.", problem);
    }

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        // These 5 MB are more than one bundle may hold, so the build has to write several.
        Write("Assets/One/a.txt", new string('a', 5 << 20));
        Write("Assets/Two/b.txt", "b");
        Write("Assets/Two/c.svg", Square);
        Assert.Equal("3 of 3 files made, 2 bundles written", Build().Summary);
        Assert.Equal("nothing has changed", Build().Summary);
        Write("Assets/Two/b.txt", "B");
        Assert.Equal("1 of 3 files made, 1 bundles written", Build().Summary);
        // The piece for the old text is still in the cache, so nothing is made, but the bundle has
        // to be written again with it.
        Write("Assets/Two/b.txt", "b");
        Assert.Equal("0 of 3 files made, 1 bundles written", Build().Summary);
        // The cache is kept, so the bundles can be written from it without making a single file.
        foreach (string bundle in Directory.GetFiles(Path.Combine(root, "build"), "*.bundle", SearchOption.AllDirectories))
            File.Delete(bundle);
        Assert.Equal("0 of 3 files made, 2 bundles written", Build().Summary);

        // A power cut can leave files that are empty or incomplete.
        foreach (
            FileInfo piece in new DirectoryInfo(Path.Combine(root, "build", "cache"))
                .EnumerateFiles("*", SearchOption.AllDirectories)
                .Where(file => file.Length > 0)
        )
        {
            using FileStream file = piece.OpenWrite();
            // Leaves pieces of over 1000 bytes incomplete and empties the smaller ones. The build
            // must notice both and make all three files again.
            file.SetLength(piece.Length > 1000 ? 900 : 0);
        }
        // Cuts the catalogue down to six characters, which the next build must survive as well.
        File.WriteAllText(Path.Combine(root, "build", "bundles", "catalogue.bin"), "PLCAT0");
        Assert.Equal("3 of 3 files made, 2 bundles written", Build().Summary);
    }

    [Fact]
    public async Task A_mistake_that_is_undone_leaves_no_trace()
    {
        Write("Assets/a.svg", Square);
        Build();
        Write("Assets/a.svg", "<svg");
        Assert.NotEmpty(Build().Problems);
        // A file that fails is left out of the catalogue; its former version is not offered in its
        // place.
        Assert.False((await Open()).Has("Assets/a.png"));
        Write("Assets/a.svg", Square);
        Build();
        Assert.True((await Open()).Has("Assets/a.png"));
    }

    [Fact]
    public async Task Checkouts_that_build_at_once_share_their_pieces()
    {
        ContentPiece[] pieces = [.. Enumerable.Range(0, 200).Select(i => new ContentPiece($"Assets/{i}.txt", "1", () => [(byte)i]))];
        ContentBuild BuildIn(string checkout)
        {
            // Each checkout has its own root, but the second folder, the store for finished
            // pieces, is common to all.
            var folders = new Folders(Path.Combine(root, checkout), Path.Combine(root, "store"));
            Directory.CreateDirectory(folders.Build);
            var build = new ContentBuild(folders, [new Kit(pieces)]);
            build.Run();
            return build;
        }

        // Task.Run lets the four builds really overlap, so they write the same pieces to the store
        // at the same time.
        ContentBuild[] builds = await Task.WhenAll("abcd".Select(name => Task.Run(() => BuildIn($"{name}"))));
        Assert.Empty(builds.SelectMany(build => build.Problems));
        // A fifth checkout finds all 200 pieces in the store and makes none.
        Assert.StartsWith("0 of 200 files made", BuildIn("later").Summary);
    }

    [Fact]
    public void A_full_store_drops_what_lay_unused_the_longest_but_not_under_a_running_build()
    {
        // Three pieces of 1000 bytes exceed the limit of 2500, so one of them has to go.
        var store = new PieceStore(root, mostBytes: 2500);
        string Get(string key) => store.Get(new Source(key, "1", () => new FinishedFile(new byte[1000]))).File;
        string[] files = [Get("old"), Get("old but used again"), Get("new")];
        // Sets the first two back by an hour. Getting the second again must renew its time, which
        // leaves "old" as the one unused the longest.
        foreach (string file in files[..2])
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddHours(-1));
        Get("old but used again");

        // The hold belongs to another PieceStore object on the same folder, as with a build in
        // another process. While it lasts, nothing is removed, although the limit is exceeded.
        using (new PieceStore(root).Hold())
            store.RemoveUnused();
        Assert.Equal([true, true, true], files.Select(File.Exists));
        store.RemoveUnused();
        Assert.Equal([false, true, true], files.Select(File.Exists));
    }

    /// <summary>
    /// Lists are joined, both at the top and under the same key. An id must be unique within its
    /// list, even inside one file, but a and b may both have an id 1. Files of different forms, and
    /// lists without ids under the same key, can't be joined.
    /// </summary>
    [Theory]
    [InlineData("""[{"id":1}]""", """[{"id":2}]""", """[{"id":1},{"id":2}]""")]
    [InlineData("""{"a":[{"id":1}]}""", """{"a":[{"id":2}],"b":[{"id":1}]}""", """{"a":[{"id":1},{"id":2}],"b":[{"id":1}]}""")]
    [InlineData("""{"a":[{"id":1}]}""", """{"a":[{"id":1}]}""", "Recipes/Things/Two.json: The id 1 is taken.")]
    [InlineData("""{"a":[{"id":1}]}""", """{"b":[{"id":2},{"id":2}]}""", "Recipes/Things/Two.json: The id 2 is taken.")]
    [InlineData(
        """{"a":[{"id":1}]}""",
        """[{"id":2}]""",
        """Recipes/Things/Two.json: It has the form [ … ], but the files before it { "a": … }."""
    )]
    [InlineData("""{"sky":["Day"]}""", """{"sky":["Night"]}""", "Recipes/Things/Two.json: $.sky is given in another file already.")]
    public void The_files_of_a_recipe_folder_read_as_one_table(string one, string two, string expected)
    {
        Write("Recipes/Things/One.json", one);
        Write("Recipes/Things/Two.json", two);
        string? table = null;
        // One.json is read first, so errors name Two.json. The expected text is either the error's
        // message or, if there was none, the joined table.
        Exception? error = Record.Exception(() => table = RecipeFolder.Read(Path.Combine(root, "content"), "Things"));
        Assert.Equal(expected, error?.Message ?? table);
    }

    [Fact]
    public async Task A_broken_source_is_named_and_stops_nothing_else()
    {
        Write("Assets/broken.svg", "<svg");
        Write("Assets/whole.txt", "whole");
        Assert.StartsWith("Assets/broken.png: ", Assert.Single(Build().Problems));
        // The second build must name the problem again: a failure may not be remembered as
        // finished work.
        Assert.StartsWith("Assets/broken.png: ", Assert.Single(Build().Problems));
        Assert.True((await Open()).Has("Assets/whole.txt"));
    }

    [Fact]
    public async Task Labels_tell_what_each_player_downloads()
    {
        foreach (
            string key in new[]
            {
                "common",
                "ch/general/both",
                "ch/general/two",
                "ch/adult/two",
                "tutorial/common",
                "tutorial/general/both",
            }
        )
            Write($"Assets/{key}.txt", key);
        // Files below this folder get the tutorial labels in addition to their usual ones.
        Write("Recipes/Tutorial.json", """["Assets/tutorial/"]""");
        Build();

        Catalogue catalogue = await Open();
        // Cuts "Assets/" (7 characters) and ".txt" (4) from the key, and sorts, so the order of
        // the catalogue doesn't matter.
        string Keys(string label) => string.Join(' ', catalogue.Locate(label).Select(asset => asset.Key[7..^4]).Order());
        Assert.Equal("common tutorial/common", Keys("preload"));
        Assert.Equal("ch/general/both ch/general/two tutorial/general/both", Keys("vem_g"));
        // "two" exists in both versions, so each label has its own. "both" exists only below
        // general, and so vem_r gets that one too.
        Assert.Equal("ch/adult/two ch/general/both tutorial/general/both", Keys("vem_r"));
        Assert.Equal("tutorial/common", Keys("tutorial_common"));
        // No adult version of this file exists, so the general one is listed.
        Assert.Equal("tutorial/general/both", Keys("tutorial_r"));
    }

    /// <summary>A skeleton's atlas contains positions in pixels. If its picture is made smaller, they must be scaled too.</summary>
    [Fact]
    public async Task The_low_quality_of_a_skeleton_fits_its_smaller_page()
    {
        Write("Assets/HighQuality/ch/ch.skel", "{}");
        Write(
            "Assets/HighQuality/ch/ch.atlas",
            """{"pages":["ch.png"],"regions":{"arm":{"page":0,"x":2,"y":3,"width":9,"height":4,"scale":1}}}"""
        );
        Write("Assets/HighQuality/ch/ch.svg", Square);
        Build();

        AssetLoad<string> atlas = (await Open()).Load<string>("Assets/LowQuality/ch/ch.atlas");
        await atlas;
        JsonElement arm = JsonDocument.Parse(atlas.Value!).RootElement.GetProperty("regions").GetProperty("arm");
        // Position, size and scale are halved: x 2 becomes 1, y 3 becomes 1.5, width 9 becomes
        // 4.5. The raw text is compared, so the way the numbers are written counts too.
        Assert.Equal("0 1 1.5 4.5 2 0.5", string.Join(' ', arm.EnumerateObject().Select(measure => measure.Value.GetRawText())));
    }

    [Fact]
    public async Task Nothing_is_downloaded_twice_and_all_reads_as_it_was_made()
    {
        // The fixed seed gives the same bytes in each run. Noise hardly compresses, so shared data
        // is the only way to save on these files.
        var random = new Random(1);
        byte[] Noise(int length) => random.GetItems<byte>([.. Enumerable.Range(0, 256).Select(value => (byte)value)], length);
        byte[] head = Noise(30_000);
        Dictionary<string, byte[]> files = new()
        {
            ["Assets/Voice/a.ogg"] = [.. head, .. Noise(1000)],
            ["Assets/Voice/b.ogg"] = [.. head, .. Noise(2000)],
            ["Assets/Voice/c.ogg"] = head,
            // This file is larger than the limit of a bundle, so the build must write several bundles.
            ["Assets/Table/HighQuality/rows.asset"] = new byte[5 << 20],
        };
        ContentPiece[] pieces = [.. files.Select(file => new ContentPiece(file.Key, "1", () => file.Value))];
        Write("Assets/One/HighQuality/a.svg", Scene);
        Write("Assets/Two/copy.svg", Scene);
        Assert.Empty(Build(new Kit(pieces)).Problems);

        Catalogue catalogue = await Open();
        foreach ((string key, byte[] data) in files)
            Assert.Equal(data, await Read<byte[]>(catalogue, key));
        Assert.Equal(150, (await Read<Sprite>(catalogue, "Assets/One/LowQuality/a.png")).Image.Width);
        Assert.Equal(300, (await Read<Sprite>(catalogue, "Assets/Two/copy.png")).Image.Width);
        ILookup<string, int> lengths = catalogue.Locate("preload").ToLookup(asset => asset.Extension, asset => asset.Length);
        // The same drawing lies in two places, but only one of the listed pictures may cost a
        // download; the others have the length 0.
        Assert.Single(lengths[".png"], length => length > 0);
        // The common head counts once: 30,000 + 1000 + 2000. c.ogg is the head alone and adds
        // nothing.
        Assert.Equal(33_000, lengths[".ogg"].Sum());
        // The 5 MB of zeros must shrink to at most 1000 bytes.
        Assert.InRange(lengths[".asset"].Sum(), 1, 1000);
    }

    [Fact]
    public async Task A_downloaded_picture_keeps_its_outline_exactly_and_its_colours_closely()
    {
        Write("Assets/a.svg", Scene);
        Build();
        using SKImage drawn = SvgPainter.Draw(Scene, 2);
        SKColor[] wanted = SKBitmap.FromImage(drawn).Pixels;
        SKColor[] got = SKBitmap.FromImage((await Read<Sprite>(await Open(), "Assets/a.png")).Image).Pixels;
        // The alpha must match in each pixel, while colours may differ a little.
        Assert.Equal(wanted.Select(color => color.Alpha), got.Select(color => color.Alpha));
        // Averages the difference of the three channels and weighs it by alpha. A pixel that is
        // off by 3 in each channel counts 3 if opaque and nothing if transparent.
        double flaw = wanted
            .Zip(got, (a, b) => (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue)) / 3.0 * a.Alpha / 255)
            .Average();
        Assert.InRange(flaw, 0, 1.5);
    }

    static async Task<T> Read<T>(Catalogue catalogue, string key)
        where T : class
    {
        AssetLoad<T> load = catalogue.Load<T>(key);
        await load;
        // A failed load has no value, so its own error is thrown and shows up in the test's
        // result.
        return load.Value ?? throw load.Error!;
    }

    /// <summary>
    /// Takes a path below content, creates its folders and replaces an earlier file, which is how
    /// tests change a source between builds. The text is written without a byte order mark.
    /// </summary>
    void Write(string place, string text)
    {
        string file = Path.Combine(root, "content", place);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text, new UTF8Encoding(false));
    }

    /// <summary>
    /// Returns the build after its run, so that tests can read Problems and Summary. Problems don't
    /// throw here; a test that needs a clean build must check for them.
    /// </summary>
    ContentBuild Build(params IContentKit[] kits)
    {
        Directory.CreateDirectory(Path.Combine(root, "build"));
        var build = new ContentBuild(new Folders(root), kits);
        build.Run();
        return build;
    }

    /// <summary>Opens the built content. The build's folder has the form of a player's cache, so everything counts as downloaded.</summary>
    async Task<Catalogue> Open()
    {
        string build = Path.Combine(root, "build");
        // The build writes this key file, so a test must call Build before Open.
        var settings = new ContentSettings { Address = "", Password = File.ReadAllText(Path.Combine(build, "content.key")) };
        var catalogue = new Catalogue(settings, new BundleCache(Path.Combine(build, "bundles")));
        Assert.True(await catalogue.Start());
        return catalogue;
    }
}
