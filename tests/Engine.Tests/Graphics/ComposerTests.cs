/*
 * Checks how layers are combined into the final picture: cut-outs, off-screen images, screen
 * filters and groups. Each test builds a small scene from XML and compares colours at points along
 * the middle line, where x = 0 is the centre of the stage.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class ComposerTests : GameTestBase
{
    [Theory]
    [InlineData(null, false, 255, 128, 0)]
    [InlineData(null, true, 0, 127, 255)]
    [InlineData(0f, false, 0, 0, 0)]
    [InlineData(0.25f, false, 255, 0, 0)]
    [InlineData(0.75f, false, 255, 255, 0)]
    [InlineData(1f, false, 255, 255, 255)]
    public void A_cut_out_follows_its_pictures_opacity(float? range, bool inverted, int opaque, int half, int clear)
    {
        // One row of pixels is stretched over the cut-out of 300 x 100, so each third is 100 wide
        // with its centre at -100, 0 or 100.
        using var thirds = new SKBitmap(300, 1);
        for (int x = 0; x < 300; x++)
            thirds.SetPixel(
                x,
                0,
                SKColors.White.WithAlpha(
                    (byte)(
                        x < 100 ? 255
                        : x < 200 ? 128
                        : 0
                    )
                )
            );
        var cutOut = Build<CutOut>("""<CutOut size="300 100"><Shape size="900 900" color="#ff0000"/></CutOut>""");
        (cutOut.Picture, cutOut.Inverted) = (new Sprite(SKImage.FromBitmap(thirds)), inverted);
        // Without a range, the opacity is used as it is. With one, a part shows fully or not at
        // all: 0.25 needs an opacity above 0.75, so the half (128 / 255) is hidden, while 0.75
        // lets it through.
        if (range is not null)
            cutOut.Range = range.Value;
        // The point at 200 lies outside the cut-out and stays black even when it is inverted.
        Assert.Equal([opaque, half, clear, 0], ColorsAlongMiddle(-100, 0, 100, 200).Select(color => (int)color.Red));
    }

    [Fact]
    public void What_is_off_screen_shows_only_in_its_image_and_fades_as_one()
    {
        Build<OffScreenImage>(
            """
            <OffScreenImage at="200 0" size="200 200" color="#ffffff80">
              <OffScreen id="source" at="-200 0" size="100 100">
                <Shape size="500 500" color="#ff0000"/>
                <Shape size="50 100" at="25 0" color="#00ff00"/>
              </OffScreen>
            </OffScreenImage>
            """
        );
        // The image spans 100 to 300 and doubles its source, red on the left and green on the
        // right. The red shape would reach x = 0 if the source itself were shown. Green without
        // any red at 290 shows that the parts are joined before they fade.
        Assert.Equal([SKColors.Black, new(128, 0, 0), new(0, 128, 0), SKColors.Black], ColorsAlongMiddle(0, 110, 290, 310));
    }

    [Fact]
    public void A_screen_filter_spares_overlays()
    {
        Build<Canvas>(
            """
            <Group>
              <Shape color="#ff0000"/>
              <Canvas order="5" mode="Overlay"><Shape at="200 0" color="#ff0000"/></Canvas>
            </Group>
            """
        );
        Host.Loop.Stage.Filters.Add(new Blue());
        Assert.Equal([SKColors.Blue, SKColors.Red], ColorsAlongMiddle(0, 200));
    }

    [Fact]
    public void A_group_fades_and_tints_layers_with_an_order_too()
    {
        Build<CanvasGroup>(
            """
            <CanvasGroup alpha="0.5" tint="#80ff80">
              <Shape color="#ffffff"/>
              <Canvas order="5"><Shape at="200 0" color="#ffffff"/></Canvas>
            </CanvasGroup>
            """
        );
        // Half of white is 128. The tint 0x80 halves red and blue again to 64, and it reaches the
        // canvas with its own order too.
        Assert.Equal([new(64, 128, 64), new(64, 128, 64)], ColorsAlongMiddle(0, 200));
    }

    /// <summary>
    /// Replaces each colour by blue but keeps the opacity, so filtered and spared points are easy
    /// to tell apart.
    /// </summary>
    sealed class Blue : IScreenFilter
    {
        public SKImageFilter Filter { get; } =
            SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(SKColors.Blue, SKBlendMode.SrcIn));
    }
}
