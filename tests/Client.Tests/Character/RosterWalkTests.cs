/*
 * Takes long rows of taps through the roster and the hub to find states in which the screen no
 * longer responds. The proof given to each walk does something simple that works only on a living
 * screen.
 */
namespace VEM.Tests;

public sealed class RosterWalkTests
{
    [Fact]
    public void No_row_of_taps_leaves_a_dead_roster()
    {
        using var play = new PlayHost();
        new Walk(play, Presenter.Chara).Take(taps: 800, proof: OpenSettings);

        void OpenSettings()
        {
            play.Tap("filterBtn");
            play.WaitFor("表示設定");
            play.Back();
        }
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_hub()
    {
        using var play = new PlayHost();
        new Walk(play, Presenter.Preaparation).Take(taps: 300, proof: OpenRoster);

        void OpenRoster()
        {
            play.Tap("Orvane");
            Assert.Equal(Presenter.Chara, play.Screen);
        }
    }
}
