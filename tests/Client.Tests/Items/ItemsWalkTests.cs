/*
 * Sends long rows of taps into the warehouse and the present box, and then checks that both still
 * respond. The warehouse test leaves the tapping to Walk and passes it OpenPiece as proof, while
 * the present box test has its own loop.
 */
namespace VEM.Tests;

public sealed class ItemsWalkTests
{
    [Fact]
    public void No_row_of_taps_leaves_a_dead_warehouse()
    {
        using var play = new PlayHost();
        new Walk(play, Presenter.Warehouse).Take(taps: 1000, proof: OpenPiece);

        void OpenPiece()
        {
            play.Tap("ピース");
            play.Tap("×85");
            play.WaitFor("あかりのピース");
            play.Back();
            play.Tap("アイテム", near: "強化素材");
        }
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_present_box()
    {
        using var play = new PlayHost();
        // The fixed seed repeats the same taps and pauses in each run, so a failure can be
        // reproduced.
        var random = new Random(1);
        play.GoTo(Presenter.Home);
        // Random taps soon close the present box, so this test opens it again and again.
        for (int i = 0; i < 600; i++)
        {
            if (PopupController.GetPopupLength() == 0 && play.Screen == Presenter.Home)
                play.Tap("プレゼント");
            play.Host.Tap(new Vector2(random.Next(-500, 500), random.Next(-330, 280)));
            play.Host.Run(random.Next(1, 30) / 100f);
            // A tap can also hit a button of the home screen and lead away from it.
            if (play.Screen != Presenter.Home)
                play.GoTo(Presenter.Home);
        }
        play.Host.Run(1);
        play.ClosePopups();
        play.Tap("プレゼント");
        play.Tap("受取履歴");
        play.WaitFor("受取済み");
    }
}
