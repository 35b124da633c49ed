/*
 * Sends 5000 taps to the home screen through Walk and proves that it still answers by opening the
 * menu and closing it again.
 */
namespace VEM.Tests;

public sealed class HomeWalkTests
{
    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        using var play = new PlayHost();
        new Walk(play, Presenter.Home) { CloseOwnPopup = LeaveQuestionnaire }.Take(taps: 5000, proof: OpenMenu);

        void LeaveQuestionnaire()
        {
            // Confirms only if the question is on the screen, and otherwise leaves the popup
            // alone.
            if (play.Sees("アンケートを中断してホームに戻ります。"))
                play.Tap(TextManager.GetText(TextType.CONFIRM));
        }

        void OpenMenu()
        {
            play.Tap("homeBtns");
            play.WaitFor("メニュー");
            play.Back();
        }
    }
}
