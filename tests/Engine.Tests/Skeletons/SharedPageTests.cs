/*
 * Checks that two skeletons whose atlases share one page keep it in memory until both are gone. A
 * ContentServer publishes the files, and a Catalogue that keeps no resting bytes loads them.
 * Unload releases a skeleton and then loads other content to push it out. What the remaining
 * skeleton draws tells whether the page is still there.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests.Skeletons;

public sealed class SharedPageTests
{
    static readonly byte[] atlas =
        """
        { "shared": true, "pages": ["page.png"], "regions": { "red": { "x": 0, "y": 0, "width": 2, "height": 2 } } }
        """u8.ToArray();

    static readonly byte[] square =
        """
        { "scale": 1, "bones": [{ "name": "root" }],
          "slots": [{ "name": "head", "bone": "root", "attachment": "plain" }],
          "skins": { "default": { "head": { "plain": { "region": "red", "width": 10, "height": 10 } } } } }
        """u8.ToArray();

    [Fact]
    public void A_page_stays_until_the_last_of_its_skeletons_has_gone() =>
        GameThread.Run(async () =>
        {
            using var server = new ContentServer();
            // Both atlases name page.png in the same folder, so a and b lead to one and the same
            // file.
            server.Publish(("all", [.. FilesOf("a"), .. FilesOf("b"), ("pair/page.png", RedPage()), ("other", [1])]));
            Catalogue catalogue = await server.StartGame(restingBytes: 0);
            AssetLoad<SkeletonData> first = catalogue.Load<SkeletonData>("pair/a_SkeletonData.asset");
            AssetLoad<SkeletonData> second = catalogue.Load<SkeletonData>("pair/b_SkeletonData.asset");
            await first;
            await second;
            // The old instance is kept for comparison. If the later load returned it again, the
            // skeleton would not really have been unloaded, and the picture would prove nothing.
            SkeletonData gone = first.Value!;
            var staying = new Skeleton(second.Value!);

            await Unload(first);
            // The page outlives the first skeleton, because the second one still uses it.
            Assert.Equal(SKColors.Red, Seen(staying));

            first = catalogue.Load<SkeletonData>("pair/a_SkeletonData.asset");
            await first;
            Assert.NotSame(gone, first.Value);
            await Unload(first);
            await Unload(second);
            // Now both are unloaded and the page has gone with them. Drawing still works, but
            // leaves the background as it was.
            Assert.Equal(SKColors.Black, Seen(staying));

            // The asset that was released last stays in memory until another one replaces it. So release two: one replaces the skeleton,
            // and the next one its page.
            async Task Unload(AssetLoad<SkeletonData> load)
            {
                load.Release();
                for (int i = 0; i < 2; i++)
                {
                    AssetLoad<byte[]> other = catalogue.Load<byte[]>("other");
                    await other;
                    other.Release();
                }
            }
        });

    static (string, byte[])[] FilesOf(string name) => [($"pair/{name}_SkeletonData.asset", square), ($"pair/{name}.atlas", atlas)];

    /// <summary>
    /// White leaves the red page unchanged, so red means that the page was drawn, and black that
    /// nothing was.
    /// </summary>
    static SKColor Seen(Skeleton skeleton) => Figure.MiddleOf(skeleton, background: SKColors.Black, tint: SKColors.White);

    static byte[] RedPage()
    {
        using SKSurface page = SKSurface.Create(new SKImageInfo(2, 2));
        page.Canvas.Clear(SKColors.Red);
        using SKImage picture = page.Snapshot();
        return PackedPicture.Pack(picture);
    }
}
