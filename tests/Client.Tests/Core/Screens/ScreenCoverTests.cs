/*
 * Checks that a screen stays hidden while it is being built, both on the way to a next screen and
 * when an error interrupts the building. The first test looks at the fade image during the change;
 * the second refuses the home data and looks for the view behind the message.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class ScreenCoverTests
{
    [Theory]
    [InlineData("questBtn", Presenter.Quest)]
    [InlineData("出撃準備", Presenter.Preaparation)]
    public void Nobody_sees_a_screen_that_is_being_built(string button, Presenter next)
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        play.Host.Tap(play.Find(button)!);
        int frames = 0;
        Assert.True(
            play.Host.RunUntil(() =>
            {
                // While the loading overlay covers the next screen, this screen must not be visible yet.
                if (play.Screen == next && LoadingController.IsCovering && SceneController.Service.Screen is not null)
                {
                    frames++;
                    Assert.Equal(1, FadeManager.Instance.fadeImage.Alpha);
                }
                return play.Screen == next && !LoadingController.IsCovering;
            })
        );
        // Without this the test could pass with no covered frame seen, since the check of the fade
        // image would not have run.
        Assert.True(frames > 0);
    }

    [Fact]
    public void An_errors_message_does_not_stand_before_a_half_built_screen()
    {
        using var play = new PlayHost();
        play.Server.Interfere = name =>
            name == ApiName.HomeData ? new Interference { Envelope = answer => answer.code = Refusal.NoticeOnly } : null;
        play.GoTo(Presenter.Home);
        Assert.True(play.Sees("閉じる"));
        Assert.Null(play.Find<HomeView>());
    }
}
