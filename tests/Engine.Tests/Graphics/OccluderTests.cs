/*
 * Checks that an Occluder, which lets the renderer leave out what it hides, does not alter the
 * picture. Each test builds a scene, takes its pixels, disables the Occluder and takes them again.
 * Plain shapes must match exactly, while pictures with soft or slanted edges may differ by a few
 * colour steps.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class OccluderTests : GameTestBase
{
    [Theory]
    [InlineData("""<Group>{0}</Group>""")]
    [InlineData("""<Group scale="0.773" at="301.3 -170.6">{0}</Group>""")]
    [InlineData("""<Group turn="20">{0}</Group>""")]
    [InlineData("""<CanvasGroup alpha="0.9">{0}</CanvasGroup>""")]
    [InlineData("""<Clip size="300 200">{0}</Clip>""")]
    [InlineData("""<Canvas order="-1">{0}</Canvas>""")]
    public void The_picture_is_the_same_as_without(string around)
    {
        // The placeholder in each case's parent takes this window. Its half-transparent child must
        // still blend with the window's white once things behind are left out.
        const string Window = """
            <Shape size="700 500" corner="20" color="#ffffff"><With.Occluder edge="8"/><Shape size="400 300" color="#00ff0080"/></Shape>
            """;
        Build<CanvasGroup>(
            $"""
            <CanvasGroup>
              <Shape size="1000 600" color="#ff000080"/>
              <Shape size="900 450" at="-20.5 0" color="#0000ff80" outline="#ffff00" outlineWidth="30"/>
              <Shape size="40 40" color="#00ffff"/>
              <Shape size="40 40" at="345 0" color="#00ffff"/>
              {string.Format(around, Window)}
            </CanvasGroup>
            """
        );
        SKColor[] with = Pixels();
        Root.GetInChildren<Occluder>()!.Enabled = false;
        Assert.True(with.AsSpan().SequenceEqual(Pixels()));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(3.3f, 0, 1)]
    [InlineData(0, 20, 1)]
    [InlineData(0, 0, 0.5f)]
    public void A_meadow_hides_only_what_is_behind_its_opaque_part(float height, float turn, float alpha)
    {
        GameCamera camera = Build<GameCamera>(
            """
            <Group>
              <GameCamera fieldOfView="90" z="-10"/>
              <World>
                <Shape size="30 30" z="20" color="#ff0000" colorBelow="#0000ff"/>
                <Group z="10"><CanvasGroup><Image size="40 30" at="0 -12"><With.Occluder partly="true"/></Image></CanvasGroup></Group>
                <Shape size="4 4" color="#ffffff80"/>
              </World>
            </Group>
            """
        );
        (camera.Place.Position, camera.Place.Rotation) = (new(0.7f, height, -10), turn);
        // The sprite is set in code because the test needs to give it the parts and the opaque
        // area that are worked out from the pixels.
        Image image = Root.GetInChildren<Image>()!;
        // At 0.5 the whole group is see-through, so even the opaque rows must hide nothing.
        Root.GetInChildren<CanvasGroup>()!.Alpha = alpha;
        var texture = new Texture(Meadow());
        var (parts, opaque) = PictureParts.Of(texture);
        // This is the premise of the test: the opaque area spans the full width from row 201 to
        // the bottom edge, which is exclusive. If it were empty, the comparison below would prove
        // little.
        Assert.Equal(new SKRectI(0, 201, 800, 600), opaque);
        image.Sprite = new Sprite(texture, 1, default) { Parts = parts, Opaque = opaque };
        // Draw the picture once first: only something that was already drawn can hide others.
        Pixels();
        SKColor[] with = Pixels();
        Root.GetInChildren<Occluder>()!.Enabled = false;
        // The reference sprite has neither parts nor an opaque area, so the picture is drawn as
        // one piece.
        image.Sprite = new Sprite(texture, 1, default);
        // Without blending, the colours are rounded a little differently.
        Assert.InRange(with.Zip(Pixels(), Difference).Max(), 0, 2);
    }

    /// <summary>
    /// Gives the largest difference of the three colour channels and ignores alpha: (10, 20, 30)
    /// and (12, 20, 25) differ by 5.
    /// </summary>
    static int Difference(SKColor a, SKColor b) =>
        Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1270, 720)]
    [InlineData(1000, 500)]
    public void What_is_in_a_world_is_seen_only_beside_a_cover(float width, float height)
    {
        // The first cover hides the whole 1280 by 720 area. The second leaves strips 5 wide at the
        // left and right, and the third leaves 140 at the sides and 110 above and below, where the
        // world and the image must still be drawn.
        Build<GameCamera>(
            $"""
            <Group>
              <GameCamera fieldOfView="90" z="-10"/>
              <World><Shape size="60 30" z="10" color="#ff0000"/><Shape size="30 18" color="#00ff00"/></World>
              <Image size="1280 720" slant="3"/>
              <Shape size="{width} {height}" color="#0000ff"><With.Occluder/></Shape>
            </Group>
            """
        );
        // The picture is slanted, so the engine can't calculate beforehand which pixels it will cover.
        Root.GetInChildren<Image>()!.Sprite = new Sprite(Meadow());
        SKColor[] with = Pixels();
        Root.GetInChildren<Occluder>()!.Enabled = false;
        // The picture's slanted edge is smoothed a little differently.
        Assert.InRange(with.Zip(Pixels(), Difference).Max(), 0, 8);
    }

    /// <summary>Returns a picture that is transparent at the top, and opaque from row 201 on.</summary>
    static SKImage Meadow()
    {
        using var pixels = new SKBitmap(new SKImageInfo(800, 600, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int y = 150; y < 600; y++)
        {
            // Alpha rises by 5.1 per row: row 175 gets 127, and at row 201 the value of 260.1 is
            // capped at 255, since a byte can't hold more.
            for (int x = 0; x < 800; x++)
                pixels.SetPixel(x, y, new SKColor(0, (byte)(x / 4), (byte)(y / 4), (byte)Math.Min(255, (y - 150) * 5.1f)));
        }
        return SKImage.FromBitmap(pixels);
    }

    SKColor[] Pixels()
    {
        Host.Step();
        using SKImage picture = Host.Picture();
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        // Pixels returns an array of its own, so the colours outlast the bitmap that is disposed
        // here.
        return pixels.Pixels;
    }
}
