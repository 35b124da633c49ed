namespace VEM.Tests;

/// <summary>Plays a screen of a few lines: header, footer, back key, history, covers and dialogs come from its base.</summary>
public sealed class ScreenTests : IDisposable
{
    const string Screen = """
        <Group anchor="Stretch">
          <With.TestScreenScope/>
          <TestScreenView anchor="Stretch">
            <Use template="Kit/Button" id="ask" text="{0}で質問" at="0 60"/>
            <VEMTextLabel id="answer" at="0 -60" size="300 60" name="Answer"/>
          </TestScreenView>
        </Group>
        """;

    readonly PlayHost play = new();

    public ScreenTests()
    {
        ComponentTypes.Add(typeof(TestScreenScope).Assembly);
        TestScreenPresenter.IsTop = false;
        play.Add(new[] { Presenter.Home, Presenter.Gacha }.ToDictionary(KeyOf, screen => Screen.Replace("{0}", $"{screen}")));
    }

    static string KeyOf(Presenter screen) => $"Assets/Prefabs/Presenter/{screen}.prefab";

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_screen_opens_asks_hears_and_goes_back()
    {
        play.GoTo(Presenter.Home);
        play.GoTo(Presenter.Gacha, from: Presenter.Home);
        Assert.Contains("?", play.Texts);

        play.Tap("Gachaで質問");
        Assert.Contains("旅に出ますか？", play.Texts);
        play.Tap("はい");
        Assert.Equal(["答え 2"], play.Texts.Where(text => text.StartsWith("答え")));

        play.Tap("Gachaで質問");
        play.Back();
        Assert.Contains("答え -1", play.Texts);
        Assert.Equal(Presenter.Gacha, play.Screen);
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
        Assert.True(play.Sees("Homeで質問"));
    }
}
