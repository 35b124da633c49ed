/*
 * Checks which picture BackGroundController shows for a kind of screen. InjectData plays the
 * server's part and must come before Open, which runs the host until the update is done. Shown
 * then reads the picture from the scene itself.
 */
namespace VEM.Tests;

public sealed class BackGroundTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Searched anew at each use, so it doesn't hold on to an image from before an update.
    /// </summary>
    Image Shown => BackGroundController.GetParent()!.GetInChildren<BackGroundView>()!.Object.GetInChildren<Image>()!;

    void Open(BackGroundType type) => play.Host.Await(BackGroundController.UpdateBackGround(type));

    static BgEntity Of(BackGroundType type, string picture) => new() { screen_type = (int)type, bg_id = picture };

    [Fact]
    public void Each_kind_of_screen_has_the_picture_that_the_server_named_last()
    {
        // Home is named twice, and the later bg_0006 must win although Shop stands between them.
        BackGroundController.InjectData([
            Of(BackGroundType.Home, "bg_0004"),
            Of(BackGroundType.Shop, "bg_0005"),
            Of(BackGroundType.Home, "bg_0006"),
        ]);
        Open(BackGroundType.Home);
        Assert.Equal("bg_0006", Shown.Sprite!.Name);
        Assert.Equal(BackGroundType.Home, BackGroundController.CurrentType);
        Open(BackGroundType.Shop);
        Assert.Equal("bg_0005", Shown.Sprite!.Name);
    }

    [Fact]
    public void A_picture_that_is_missing_leaves_the_one_before_and_every_update_shows_the_background()
    {
        BackGroundController.InjectData([Of(BackGroundType.Home, "bg_0004")]);
        Open(BackGroundType.Home);
        foreach (
            Func<Task> update in (Func<Task>[])
                [
                    () => BackGroundController.UpdateBackGround(BackGroundType.Story),
                    () => BackGroundController.UpdateBackGround_FullPath("Assets/AssetBundles/Sprites/Bg/none.png"),
                    () => BackGroundController.UpdateBackGround(BackGroundType.Home),
                ]
        )
        {
            // Hidden before each update, so that only the update itself can have made the
            // background visible again.
            BackGroundController.Hide();
            Assert.False(Shown.Object.IsActive);
            play.Host.Await(update());
            Assert.True(Shown.Object.IsActive);
            Assert.Equal("bg_0004", Shown.Sprite!.Name);
        }
        // Counts over all three updates: exactly one may report a missing picture.
        Assert.Equal(1, play.Host.Excuse<MissingPictureException>());
    }
}
