/*
 * Checks how finely a texture is kept for the size at which it is shown. One test sweeps the size
 * and bounds the detail chosen for it. The other plays frames against a clock of its own and
 * watches when a texture gives up detail.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class DrawnDetailTests : GameTestBase
{
    [Fact]
    public void A_page_has_as_many_pixels_as_are_shown_and_a_tiny_one_hardly_more()
    {
        for (float shown = 0.07f; shown < 1; shown += 0.01f)
        {
            // Up to 7% too coarse is accepted. Below a quarter nothing is, and the excess is at
            // most 0.016: at 0.1 the result must lie between 0.1 and 0.116.
            float detail = DrawnDetail.For(shown);
            Assert.InRange(detail, shown * 0.93f, 1);
            if (shown < 0.25f)
                Assert.InRange(detail, shown, shown + 0.016f);
        }
    }

    [Fact]
    public void A_figure_that_returns_in_a_popup_stays_sharp_while_the_popup_opens()
    {
        using var memory = new TextureMemory(graphics: null) { IsSoftware = true, Uploader = new Uploads() };
        Host.Loop.Textures = memory;
        using var page = new Texture(new SKSizeI(64, 64), detail => Pixels((int)(64 * detail)), detail: 0.75f);
        double now = 0;
        void Show(float pixels, double seconds)
        {
            for (double end = now + seconds; now < end; now += 0.03)
            {
                memory.Tidy(now);
                page.Image(page.Fit(pixels));
            }
        }

        Show(0.7f, seconds: 1);
        // No frame runs in these two seconds, as while a figure is hidden. The gap alone must not
        // count as time spent small, or the detail would drop in the first frames after it.
        now += 2;
        Show(0.1f, seconds: 0.2);
        Assert.Equal(0.75f, page.Detail);
        Show(0.1f, seconds: 0.5);
        Assert.InRange(page.Detail, 0.1f, 0.13f);
    }

    static SKImage Pixels(int size)
    {
        using var pixels = new SKBitmap(size, size);
        return SKImage.FromBitmap(pixels);
    }

    /// <summary>An uploader whose pictures are always ready in the next frame.</summary>
    sealed class Uploads() : TextureUploader(graphics: null!)
    {
        public override void Begin(TextureUpload upload) => upload.Prepare();

        public override SKImage? End(TextureUpload upload) => upload.Levels[0];

        public override SKImage? Upload(SKImage pixels, bool withMipmaps, Func<SKImage> read) => pixels;
    }
}
