/*
 * Plays the reports on the home screen from the button to their rewards. One test opens the
 * waiting reports in turn and compares the stone count of the client's common data. The other
 * fills the player's stock first, so that rewards have to go to the present box, and compares the
 * server's count with the button.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class ReportTests
{
    [Fact]
    public void Reports_are_handed_over_one_by_one()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        int stones = HeaderStones(play);
        // The icon's name carries the number of waiting reports, so it goes from 2 to 1. The
        // button must still be there after the first round and be gone after the second.
        for (int waiting = 2; waiting > 0; waiting--)
        {
            Assert.Equal($"btn_report_{waiting}", play.Find("reportIconSprite")!.Get<SpriteView>()!.GetSprite()!.Name);
            play.Tap("reportBtn");
            Assert.Equal(0, PopupController.GetPopupLength());
            play.WaitFor("活動報告書");
            play.Tap("commonIcon");
            play.WaitFor("アイテム詳細");
            // The first step back closes the item's detail, the second the report.
            play.Back();
            play.Back();
            play.Host.Run(1);
            Assert.True(HeaderController.IsActive());
            Assert.Equal(waiting > 1, play.Sees("reportBtn"));
        }
        Assert.True(HeaderStones(play) > stones);
        play.Tap("homeBtns");
        play.WaitFor("メニュー");
    }

    [Fact]
    public void What_does_not_fit_is_counted_on_the_present_button()
    {
        using var play = new PlayHost();
        // These items are held up to their limits, so more of them cannot be taken in.
        play.SetHeld(ItemTable.All.Select(item => Reward.Item(item.Id, item.Limit)).Where(thing => thing.Id is 12001 or 12002 or 22003));
        play.Arrange(call =>
        {
            foreach (int number in Enumerable.Range(1, 70))
                call.SendPresent(Reward.Coins(1), $"{number}");
        });
        play.GoTo(Presenter.Home);
        int before = play.Player.Get<PresentBook>().Waiting.Count;
        play.Tap("reportBtn");
        play.WaitFor("活動報告書");
        play.Back();
        play.Host.Run(1);
        int after = play.Player.Get<PresentBook>().Waiting.Count;
        Assert.True(after > before && play.Texts.Contains($"{after}"), play.Describe());
    }

    static int HeaderStones(PlayHost play) => ((CommonRepository)RepositoryClient.Get(ApiName.Common)!).user_data.total_stone;
}
