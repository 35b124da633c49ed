/*
 * Follows the chain of popups that greets the player at home, closing each so that the next can
 * come. Both cases run through the same order and differ only in the checkbox of the notice. At
 * the end the menu must open, which shows that no popup still blocks the screen.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class StartUpPopupTests
{
    static readonly string invitation = ItemTable.Get(17006).Name;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_popup_has_its_turn_and_then_the_screen_answers(bool hidesNotices)
    {
        using var play = new PlayHost();
        // With no greeting on record, the daily popups are due again.
        play.Player.Get<GreetingBook>().Daily = new();
        play.GoTo(Presenter.Home);
        // The popup about rewards that were already given comes before those that can lead the player elsewhere.
        play.WaitFor(ItemTable.Get(ItemTable.Stone).Name);
        play.Tap("閉じる");
        play.WaitFor(invitation);
        play.Tap("閉じる");
        play.WaitFor("イベントと星呼び");
        play.Back();
        play.WaitFor("次回から表示しない");
        // The checkbox is already ticked when the notice opens, so the tap clears it and nothing
        // is hidden.
        if (!hidesNotices)
            play.Tap("次回から表示しない");
        play.Tap("閉じる");
        foreach (string text in new[] { "フレンドポイント", "もうすぐ期限切れ" })
        {
            play.WaitFor(text);
            Assert.Equal(1, PopupController.GetPopupLength());
            if (text == "もうすぐ期限切れ")
                LookAtTicket(play);
            play.Tap("閉じる");
        }
        // The checkbox hides only the notice that was open.
        Assert.Equal(hidesNotices ? 1 : 0, play.Player.Get<GreetingBook>().HiddenInRun.Count);
        play.Tap("homeBtns");
        play.WaitFor("メニュー");
    }

    static void LookAtTicket(PlayHost play)
    {
        // Several rows have an icon, so the text with the invitation's count picks the right one.
        play.Tap("iconView", near: play.Texts.First(text => text.StartsWith($"{invitation} × ")));
        play.WaitFor("アイテム詳細");
        Assert.Contains(play.Texts, text => text.EndsWith("23:59まで"));
        play.Back();
        Assert.Equal(1, PopupController.GetPopupLength());
    }
}
