using VEM.Server;

namespace VEM.Tests;

public sealed class HomeRefusedTests
{
    /// <summary>
    /// If the server refuses a screen's data, the client returns to the previous screen. Before the home screen there is none, so the
    /// client restarts.
    /// </summary>
    [Fact]
    public void A_home_that_is_refused_starts_the_client_anew()
    {
        using var play = new PlayHost();
        play.Server.Interfere = name =>
            name == ApiName.HomeData ? new Interference { Envelope = answer => answer.code = Refusal.NoticeOnly } : null;
        play.GoTo(Presenter.Home);
        play.Tap("閉じる");
        play.Tap("閉じる");
        Assert.Equal(Presenter.PreStart, play.Screen);
    }
}
