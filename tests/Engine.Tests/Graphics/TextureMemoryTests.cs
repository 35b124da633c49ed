/*
 * Checks when pictures take up texture memory and when they leave it. A test server publishes four
 * small red pictures, which the tests load through a catalogue, show in the middle of the stage
 * and release or hide. Time is a plain counter: Pass draws a frame and tidies the memory once per
 * second. The results are read from the memory's byte count, the native handles and the colour in
 * the middle.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class TextureMemoryTests : GameTestBase
{
    /// <summary>The number of bytes that one picture takes in memory.</summary>
    const long Bytes = 2 * 2 * 4;

    readonly ContentServer server = new();
    /// <summary>
    /// The budget is 24 bytes, one and a half pictures of 16, so two pictures already exceed it.
    /// </summary>
    readonly TextureMemory memory = new(graphics: null, budget: 3 * Bytes / 2);
    readonly Catalogue catalogue;
    /// <summary>
    /// The time in seconds that is given to Tidy. It starts at zero in each test, because xUnit
    /// creates a new instance for each.
    /// </summary>
    double now;

    public TextureMemoryTests()
    {
        // The memory is put in place before the game starts, so that the pictures loaded later are
        // counted in it.
        Host.Loop.Textures = memory;
        server.Publish(("all", [.. "abcd".Select(name => ($"{name}.png", Red()))]));
        catalogue = Host.Await(server.StartGame());
    }

    public override void Dispose()
    {
        // Main is static and one test sets it, so it would otherwise reach into the tests that
        // follow.
        Catalogue.Main = null;
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_picture_is_held_once_for_all_that_show_it_and_goes_with_the_last()
    {
        var (first, second) = (Show("a"), Show("a"));
        Pass(seconds: 1);
        Assert.Equal(Bytes, memory.Bytes);
        // The pixels are fetched while the asset is still loaded, because their handle is checked
        // after the release. SkiaSharp sets it to zero on disposal.
        SKImage pixels = first.Image.Sprite!.Image;

        first.Load.Release();
        PushOutWhatRests();
        Assert.Equal(SKColors.Red, Middle());
        second.Load.Release();
        PushOutWhatRests();
        Assert.Equal((0, 0), (memory.Bytes, pixels.Handle));
        // An image that still uses the released picture by mistake draws nothing.
        Assert.Equal((SKColors.Black, 0), (Middle(), memory.Bytes));
    }

    [Fact]
    public void Beyond_the_budget_what_was_hidden_longest_goes_and_comes_back_when_shown()
    {
        Image[] images = [Show("a").Image, Show("b").Image, Show("c").Image];
        SKImage[] pixels = [.. images.Select(image => image.Sprite!.Image)];
        Pass(seconds: 10);
        // All three are on show, so none may go, although 48 bytes are twice the budget.
        Assert.Equal(3 * Bytes, memory.Bytes);

        // The middle picture is hidden first and has therefore been out of sight longest when the
        // memory has to choose.
        foreach (int hidden in (int[])[1, 0, 2])
        {
            images[hidden].Object.SetActive(false);
            Pass(seconds: 1);
        }
        Pass(seconds: 10);
        // Only one goes. The other two take 32 bytes, which is still above the budget of 24, and
        // yet they stay.
        Assert.Equal([true, false, true], pixels.Select(image => image.Handle != 0));
        images[1].Object.SetActive(true);
        Assert.Equal(SKColors.Red, Middle());
    }

    [Fact]
    public void Pictures_that_were_loaded_and_never_drawn_count_too()
    {
        foreach (string name in (string[])["a", "b", "c"])
            Load(name);
        // The excess must be known at once, before anything is drawn or tidied.
        Assert.True(memory.Room < 0);
        Pass(seconds: 10);
        Assert.Equal(2 * Bytes, memory.Bytes);
    }

    [Fact]
    public void A_game_minimised_for_a_minute_frees_what_it_keeps_for_its_next_use()
    {
        Catalogue.Main = catalogue;
        var spare = new SpareMemory(Host.Loop, memory);
        Load("a").Release();
        // The released picture must outlast the first Tidy, after 60 seconds, and be gone after
        // the second, 5 seconds later.
        foreach ((int seconds, long kept) in new[] { (60, Bytes), (5, 0) })
        {
            Pass(seconds);
            spare.Tidy(isSeen: false);
            Assert.Equal(kept, memory.Bytes);
        }
    }

    [Fact]
    public void A_built_in_picture_takes_memory_only_while_it_is_drawn()
    {
        using var folder = new TestFolder();
        byte[] red = Red();
        // The file is closed by this block before the pack opens it.
        using (FileStream file = File.Create(folder["pack"]))
            ResourcePack.Write(file, [new AssetLocation("red.png", 0, red.Length) { Width = 2, Height = 2 }], [red]);
        using var pack = new ResourcePack(folder["pack"]);
        Image image = Show(pack.Load<Sprite>("red")!);
        foreach (bool isShown in (bool[])[true, false, true])
        {
            image.Object.SetActive(isShown);
            Pass(seconds: 10);
            // The third round shows that the picture comes back from the pack after its memory was
            // freed.
            Assert.Equal(isShown ? (Bytes, SKColors.Red) : (0, SKColors.Black), (memory.Bytes, Middle()));
        }
    }

    (AssetLoad<Sprite> Load, Image Image) Show(string name)
    {
        AssetLoad<Sprite> load = Load(name);
        return (load, Show(load.Value!));
    }

    Image Show(Sprite sprite)
    {
        var image = new Image { Sprite = sprite };
        Box("Picture", 0, 0, 400, 400).Add(image);
        return image;
    }

    AssetLoad<Sprite> Load(string name)
    {
        AssetLoad<Sprite> load = catalogue.Load<Sprite>($"{name}.png");
        Host.Await(load.Completion);
        return load;
    }

    /// <summary>Loads and releases another asset, because the one that was released last always stays in memory.</summary>
    void PushOutWhatRests()
    {
        // It is loaded as plain bytes and not as a sprite, so it adds no picture to the memory's
        // count.
        AssetLoad<byte[]> other = catalogue.Load<byte[]>("d.png");
        Host.Await(other.Completion);
        other.Release();
    }

    void Pass(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            // Drawing comes before tidying, so that what is visible counts as just used.
            Middle();
            memory.Tidy(++now);
        }
    }

    SKColor Middle()
    {
        using SKImage picture = Host.Picture(32, 18);
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        return pixels.GetPixel(16, 9);
    }

    static byte[] Red()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(2, 2));
        surface.Canvas.Clear(SKColors.Red);
        using SKImage picture = surface.Snapshot();
        return PackedPicture.Pack(picture);
    }
}
