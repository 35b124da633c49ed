/*
 * Lets loads fail on a server that refuses, answers the dialog that appears, and checks what
 * becomes of the waiting callers and the loading overlay. A load doesn't end when it fails but
 * waits for the player's choice. The tests therefore keep its task, run the game until the dialog
 * is there, and await the task only after Answer has tapped a button.
 */
using VEM.Engine.Tests;

namespace VEM.Tests;

/// <summary>Tests of what the player sees when the content server can't be reached.</summary>
public sealed class ContentFailureTests : SignedInTestBase
{
    /// <summary>
    /// Although the server refuses from the beginning, StartGame succeeds in the constructor. Only
    /// the later loads fail.
    /// </summary>
    readonly ContentServer content = new() { IsRefusing = true };

    public ContentFailureTests()
    {
        content.Publish(("all", [("a.txt", "a"u8.ToArray()), ("b", "b"u8.ToArray())]));
        Catalogue.Main = Host.Await(content.StartGame());
    }

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }

    void Answer(string button)
    {
        // Single demands that exactly one label has this text, so a second dialog with the same
        // button would fail the test.
        Label label = Root.GetAllInChildren<Label>().Single(label => label.Text == button);
        Host.Tap(label.Place.ToWorld(Vector2.Zero));
        Host.Run(1);
    }

    [Fact]
    public void After_a_retry_every_caller_gets_its_asset()
    {
        Task<IDisposableAsset<string>?> text = AssetWrapper<string>.Load("a.txt");
        Task<IDisposableAsset<byte[]>?> bytes = AssetWrapper<byte[]>.Load("b");
        Host.Run(1);
        // Two loads have failed, but the player must see one dialog, whose answer counts for both.
        Assert.Single(Root.GetAllInChildren<PopupDialogView>());

        content.IsRefusing = false;
        Answer("リトライ");
        IDisposableAsset<string> asset = Host.Await(text)!;
        // The failed attempt must not leave a reference behind, so the count is 1.
        Assert.Equal(("a", 1), (asset.Value, asset.ReferenceCount));
        Assert.Equal("b"u8.ToArray(), Host.Await(bytes)!.Value);
    }

    /// <summary>
    /// When a load fails, a dialog asks whether to try again. If the loading overlay is hidden meanwhile, it must stay hidden, because
    /// nobody would hide it again.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_retry_the_overlay_returns_only_for_those_who_still_wait_under_it(bool opensMeanwhile)
    {
        Host.Await(LoadingController.Show(new LoadingModel(LoadingType.Simple)));
        // Awaiting the load here would never reach the tap that it waits for.
        AssetWrapper<string>.Load("a.txt").Forget();
        Host.Run(1);
        if (opensMeanwhile)
            Host.Await(LoadingController.Hide());
        content.IsRefusing = false;
        Answer("リトライ");
        Assert.Equal(!opensMeanwhile, LoadingController.IsShow());
    }

    [Fact]
    public void Going_to_the_title_gives_up_the_load()
    {
        Task<IDisposableAsset<string>?> text = AssetWrapper<string>.Load("a.txt");
        Host.Run(1);
        Answer("タイトル");
        // A load that is given up ends with null, so its caller doesn't wait forever.
        Assert.Null(Host.Await(text));
        Assert.True(Host.RunUntil(() => Scenes.CurrentPresenter!.Presenter == Presenter.PreStart));
    }
}
