namespace VEM.Tests;

public class StartUpPopupTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_popup_has_its_turn_and_then_the_screen_answers(bool hidesNotices)
    {
        using var play = new PlayHost();
        play.Player.Get<VEM.Server.GreetingBook>().Daily = new();
        play.GoTo(Presenter.Home);
        play.WaitFor("イベントと星呼び");
        play.Back();
        play.WaitFor("次回から表示しない");
        if (!hidesNotices)
            play.Tap("次回から表示しない");
        play.Tap("閉じる");
        foreach (string text in new[] { "ヴァルネ晶", "旅団からの招待状", "フレンドポイント", "もうすぐ期限切れ" })
        {
            play.WaitFor(text);
            Assert.Equal(1, PopupController.GetPopupLength());
            if (text == "もうすぐ期限切れ")
                LookAtTicket(play);
            play.Tap("閉じる");
        }
        Assert.Equal(hidesNotices, play.Player.Get<VEM.Server.GreetingBook>().HiddenNotices.Count > 0);
        play.Tap("homeBtns");
        play.WaitFor("メニュー");
    }

    static void LookAtTicket(PlayHost play)
    {
        play.Tap("iconView", near: "旅団からの招待状 × 3");
        play.WaitFor("アイテム詳細");
        Assert.Contains(play.Texts, text => text.EndsWith("23:59まで"));
        play.Back();
        Assert.Equal(1, PopupController.GetPopupLength());
    }
}
