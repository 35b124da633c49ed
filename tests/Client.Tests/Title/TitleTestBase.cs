using System.Text;
using VEM.Engine.Tests;

namespace VEM.Tests;

/// <summary>
/// A test of the way from the first picture to the screen after the title. The content is tiny, and its server can be made to fail. The
/// next screen is replaced by a line of text.
/// </summary>
public abstract class TitleTestBase : IDisposable
{
    const string Next = "つぎの画面";

    internal readonly ContentServer content = new();
    protected readonly PlayHost play;

    protected TitleTestBase(Server.Start start = Server.Start.Seasoned)
    {
        play = new PlayHost(fromStart: true, usual => usual with { Start = start });
        Publish("large");
        Catalogue.Main = play.Host.Await(content.StartGame());
    }

    protected void Publish(string name) =>
        content.Publish(
            ("preload", [("Assets/common", new byte[10])]),
            ("vem_g", [($"Assets/{name}", new byte[3_000_000])]),
            ("tutorial_common", [("Assets/Prefabs/Presenter/TutorialCheck.prefab", Encoding.UTF8.GetBytes($"""<Label text="{Next}"/>"""))]),
            ("tutorial_g", [("Assets/tutorial", new byte[10])])
        );

    public void Dispose()
    {
        // The tiny content of these tests has no pictures.
        play.Host.Excuse<MissingPictureException>();
        play.Dispose();
        content.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static SaveManager Save => GameManager.Instance.SaveManager;
    protected static Catalogue Assets => Catalogue.Main!;

    protected void BeginGame()
    {
        play.WaitFor("タップしてスタート");
        play.Tap("TapStart");
    }

    /// <summary>Starts the game, and answers its questions up to the one about the download.</summary>
    protected void AnswerQuestions()
    {
        BeginGame();
        play.Tap("同意する");
        play.WaitFor("画質の選択");
        play.Tap("決定");
        play.WaitFor("データダウンロード確認");
    }

    /// <summary>
    /// Taps a button that leads to the next screen. <see cref="PlayHost.Tap"/> would wait in vain for the loading cover to disappear,
    /// because the next screen is only a stand-in.
    /// </summary>
    protected void TapAndLeave(string name)
    {
        play.Host.Tap(play.Find(name)!);
        Assert.True(play.Host.RunUntil(() => play.Sees(Next)), play.Describe());
    }
}
