using VEM.Title;

namespace VEM.Tests;

public sealed class DownloadProgressTests : ClientTestBase
{
    const long MB = 1 << 20;

    readonly SaveManager save = new();
    readonly DownloadProgress progress = new();

    [Theory]
    [InlineData(150 * MB, 150)]
    [InlineData(5 * MB / 2, 3)]
    [InlineData(300_000, 0.1f)]
    [InlineData(0, 0.1f)]
    public void A_new_download_is_shown_in_whole_megabytes(long missing, float max)
    {
        progress.Begin(save, missing);
        Assert.Equal((max, ByteType.MB, 0), (progress.Max, progress.Unit, progress.Size));
        progress.Add(missing);
        Assert.Equal(missing < MB ? 0 : max, progress.Size);
    }

    [Fact]
    public void An_interrupted_download_goes_on_to_the_end_that_it_began_with()
    {
        progress.Begin(save, 150 * MB);
        progress.Add(60 * MB);
        save.SetValue(SaveManager.Key.DownloadedSize, progress.Size);

        var next = new DownloadProgress();
        // New content was published meanwhile, so a little more is left.
        next.Begin(save, 94 * MB);
        Assert.Equal((150, 60), (next.Max, next.Size));
        next.Add(94 * MB);
        Assert.Equal(150, next.Size);

        next.End(save);
        next.Begin(save, 5 * MB);
        Assert.Equal((5, 0), (next.Max, next.Size));
    }
}
