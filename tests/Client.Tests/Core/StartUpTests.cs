namespace VEM.Tests;

public sealed class StartUpTests : IDisposable
{
    readonly PlayHost play = new(fromStart: true);

    public void Dispose() => play.Dispose();

    [Fact]
    public void When_the_game_could_not_be_built_a_touch_tries_again()
    {
        Func<string, string?> source = Templates.Source;
        Templates.Source = path => path.Contains("HeaderView") ? null : source(path);
        const string Notice = "ゲームをはじめられませんでした";
        Assert.True(play.Host.RunUntil(() => play.Sees(Notice)));
        play.Host.Tap(Vector2.Zero);
        Assert.True(play.Sees(Notice));

        Templates.Source = source;
        Templates.Forget();
        play.Host.Tap(Vector2.Zero);
        Assert.True(play.Host.RunUntil(() => SceneController.CurrentPresenter is not null));
        Assert.False(play.Sees(Notice));
    }
}
