using System.Text.RegularExpressions;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the account entries of the home menu, and the news.</summary>
public sealed class HomeAccountTests : IDisposable
{
    readonly PlayHost play = new();

    public HomeAccountTests()
    {
        play.GoTo(Presenter.Home);
        OpenMenu();
    }

    public void Dispose() => play.Dispose();

    void OpenMenu()
    {
        // Several buttons have this name. The one that opens the menu is in front, so it is tapped.
        play.Tap("homeBtns");
        play.WaitFor("シリアルコード");
    }

    void Type(string hint, string text)
    {
        play.Tap(hint);
        play.Host.Loop.Input.TextTarget!.Type(text);
    }

    [Fact]
    public void The_data_link_leads_from_its_notice_to_the_password_and_back_to_the_menu()
    {
        play.Tap("データ連携");
        play.Tap("いいえ");
        play.Tap("データ連携");
        play.Tap("はい");
        Type("半角英数字8～12文字", "Harbor2026");
        Type("確認のため", "Harbor2026");
        play.Tap("設定する");
        Assert.True(play.Sees(play.Player.OpenId) && play.Sees("Harbor2026"), play.Describe());
        play.Tap("閉じる");
        play.Tap("やめる");
        play.Tap("シリアルコード");
        Assert.True(play.Sees("受け取る"));
    }

    [Fact]
    public void A_code_that_could_not_be_sent_closes_the_menu_too()
    {
        play.Server.Interfere = name =>
            name != ApiName.Serialcode
                ? null
                : new Interference { Envelope = answer => (answer.code, answer.error_msg) = (Refusal.NoticeOnly, "混雑しています。") };
        play.Tap("シリアルコード");
        Type("半角英数字14文字", "WELCOME-ABOARD-1");
        play.Host.Tap(play.Find("受け取る")!);
        play.WaitFor("混雑しています。");
        play.Tap("閉じる");
        Assert.Equal(0, PopupController.GetPopupLength());
        OpenMenu();
    }

    [Fact]
    public void The_news_lose_their_mark_when_they_have_been_read()
    {
        play.Back();
        int marks = play.Texts.Count(text => text == "!");
        LookAtNews();
        Assert.Equal(marks, play.Texts.Count(text => text == "!"));
        using var browser = new System.Net.Http.HttpClient(new System.Net.Http.SocketsHttpHandler { UseProxy = false });
        foreach (Match link in Regex.Matches(Page("index"), "href=\"(\\w+)\""))
            Page(link.Groups[1].Value);
        LookAtNews();
        Assert.Equal(marks - 1, play.Texts.Count(text => text == "!"));
        OpenMenu();

        void LookAtNews()
        {
            play.Tap("お知らせ");
            play.WaitFor("イベントと星呼び");
            play.Back();
        }

        string Page(string name) => Task.Run(() => browser.GetStringAsync($"{play.Server.Address}/api/info/{name}")).Result;
    }
}
