/*
 * Tests the in-game web view against a PageServer whose pages each test writes itself. Open loads
 * a page and waits until the view has settled; tests then tap, scroll or go back and compare three
 * things: what is on the stage, which requests the server received, and which addresses went to
 * the browser. The constructor replaces the browser by a list, so nothing leaves the test. Tests
 * about loading covers start a load without awaiting it, to act while it is under way.
 */
using VEM.WebView;

namespace VEM.Tests;

public sealed class WebViewTests : IDisposable
{
    readonly PlayHost play = new();
    readonly PageServer server = new();
    readonly List<string> opened = [];

    public WebViewTests() => Application.Browser = page => opened.Add(page.AbsoluteUri);

    public void Dispose()
    {
        server.Dispose();
        play.Dispose();
    }

    /// <summary>
    /// Waits for the load and then for the stage to come to rest. A page that the test has not
    /// written is served as empty text and still counts as an answer.
    /// </summary>
    WebViewController Open(string page)
    {
        var view = new WebViewController();
        play.Host.Await(view.LoadWebView($"{server.Address}/{page}"));
        play.Settle();
        return view;
    }

    [Fact]
    public void Links_lead_on_within_the_server_and_back_to_the_same_place()
    {
        // Forty paragraphs make the pages longer than the screen; otherwise there would be no
        // scroll position to remember.
        string filler = string.Concat(Enumerable.Repeat("<p>物語は続く</p>", 40));
        server.Pages["index"] = $"<p>目次</p>{filler}<ul><li><a href='next?chapter=2'>第二章へ</a></li></ul>";
        server.Pages["next"] = $"<h1>第二章</h1><ul><li><a href='#end'>終わりへ</a></li></ul>{filler}<h2 id='end'>終章</h2>";
        Open("index");
        // Position 0 is the bottom of the page and 1 the top. The link stands at the very end and
        // must be in view before it can be tapped.
        play.Find<ScrollArea>()!.VerticalPosition = 0;
        play.Host.Run(0.2);
        play.Tap("第二章へ");
        Assert.True(play.Sees("第二章"));
        Assert.Equal(1, play.Find<ScrollArea>()!.VerticalPosition);

        // A link within the page only scrolls to its target, so it adds no request to the server's
        // list.
        play.Tap("終わりへ");
        Assert.InRange(play.Find<ScrollArea>()!.VerticalPosition, 0, 0.1);

        // One step back leads to the previous page, past the jump to the chapter's end. The page
        // is requested again, yet its scroll position of 0 is restored. On the first page there is
        // nothing to go back to, so the button is gone.
        play.Tap("戻る");
        Assert.True(play.Sees("目次"));
        Assert.Equal(0, play.Find<ScrollArea>()!.VerticalPosition, 2);
        Assert.False(play.Sees("戻る"));
        Assert.Equal(["/index", "/next?chapter=2", "/index"], server.Requests);
        Assert.Empty(opened);
    }

    /// <summary>
    /// While the page loads, the player may close its popup and go to another screen. The page must not hide that screen's loading cover.
    /// </summary>
    [Fact]
    public void A_page_that_is_closed_while_it_loads_leaves_a_later_cover_alone()
    {
        var view = new WebViewController();
        view.LoadWebView($"{server.Address}/index").Forget();
        // The view is closed before the load could finish, and the next cover belongs to someone
        // else. The run of 1.5 seconds gives the abandoned load time to end and, if it were wrong,
        // to hide that cover.
        view.WebViewDestory();
        LoadingController.Show(new LoadingModel(LoadingType.Full)).Forget();
        play.Host.Run(1.5);
        Assert.True(LoadingController.IsCovering);
    }

    /// <summary>
    /// While the page loads, another call to the server can fail. The game then asks whether to repeat it, and hides the loading cover
    /// until the player has answered.
    /// </summary>
    [Fact]
    public void A_question_while_a_page_loads_leaves_no_cover_behind()
    {
        new WebViewController().LoadWebView($"{server.Address}/index").Forget();
        // Interrupt takes the cover away and returns the function that brings it back. The page
        // finishes loading in between, so resume has to find out that no cover is needed any more.
        Func<Task> resume = play.Host.Await(LoadingController.Interrupt());
        play.Host.Run(1.5);
        resume().Forget();
        play.Host.Run(1.5);
        Assert.False(LoadingController.IsCovering);
    }

    [Fact]
    public void A_page_is_scrolled_by_finger_and_wheel_and_that_follows_no_link()
    {
        // The page consists of links only, so the drag begins and ends on one. If it were taken
        // for a tap, the server would see a request for next.
        server.Pages["index"] = string.Concat(Enumerable.Repeat("<ul><li><a href='next'>次へ</a></li></ul>", 40));
        Open("index");
        float Position() => play.Find<ScrollArea>()!.VerticalPosition;

        // Dragging upwards moves the page on, so the position falls from 1 at the top. The wheel's
        // negative step then has to lower it further.
        play.Host.Drag(new Vector2(0, -200), new Vector2(0, 200));
        play.Settle();
        Assert.InRange(Position(), 0.1, 0.9);
        float dragged = Position();
        play.Host.Loop.Input.Report(0, TouchPhase.Wheel, Vector2.Zero, wheel: new Vector2(0, -2));
        play.Settle();
        Assert.True(Position() < dragged);
        Assert.Equal(["/index"], server.Requests);
    }

    [Fact]
    public void While_a_page_loads_no_other_link_looks_chosen()
    {
        server.Pages["index"] = "<ul><li><a href='one'>第一章へ</a></li><li><a href='two'>第二章へ</a></li></ul>";
        Open("index");
        // Both taps are reported without a frame between them, so the second one arrives before
        // the first link's page has begun to load.
        foreach (string link in (string[])["第一章へ", "第二章へ"])
        {
            Vector2 place = StageSearch.MiddleOf(play.Find(link)!);
            play.Host.Loop.Input.Report(0, TouchPhase.Down, place);
            play.Host.Loop.Input.Report(0, TouchPhase.Up, place);
        }
        // The first link's page is loaded in the frames after this one.
        play.Host.Step();
        PageColumn page = play.Find<PageColumn>()!;
        // Exactly one shape may have the colour of a touched link, and the requests below show
        // that it was the first link that counted.
        Assert.Single(page.Object.GetAllInChildren<Shape>(), shape => shape.Color == page.Touched);
        play.Settle();
        Assert.Equal(["/index", "/one"], server.Requests);
    }

    /// <summary>
    /// The browser only opens absolute https addresses, and none that contains the player's token: whoever gets it could play as this
    /// player.
    /// </summary>
    [Theory]
    [InlineData("https://example.com/news?id=1", true)]
    [InlineData("//example.com/news", false)]
    [InlineData("http://example.com/", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("https://example.com/?game_token={token}", false)]
    public void Links_that_lead_away_open_in_the_browser_only_when_that_is_safe(string link, bool opens)
    {
        // The token is only known at run time, so the row carries a placeholder. It is escaped in
        // the way it would appear in an address.
        link = link.Replace("{token}", Uri.EscapeDataString(GameManager.Instance.GameToken!));
        server.Pages["index"] = $"<ul><li><a href='{link}'>外へ</a></li></ul>";
        Open("index");
        play.Tap("外へ");
        Assert.Equal(opens ? [link] : [], opened);
        // Whether or not the browser opens, the view stays on its page.
        Assert.True(play.Sees("外へ"));
    }

    [Fact]
    public void A_redirect_takes_the_players_token_to_no_other_server()
    {
        // It runs on a port of its own, which is enough to make it another server.
        using var other = new PageServer();
        // A page text that starts with http makes the server redirect. The load thus goes from
        // index to moved on the same server, and from there to the other one, which must not
        // receive any request.
        server.Pages["index"] = $"{server.Address}/moved?game_token=secret";
        server.Pages["moved"] = $"{other.Address}/?game_token=secret";
        Open("index?game_token=secret");
        Assert.Empty(other.Requests);
        Assert.Empty(opened);

        server.Pages["moved"] = "<p>ここにいます</p>";
        // Loading again follows the redirect from index to moved, which now has a text. Redirects
        // within the same server thus still work.
        play.Tap("もう一度読みこむ");
        Assert.True(play.Sees("ここにいます"));
    }

    [Fact]
    public void A_popup_shows_a_page_of_the_game_server_under_its_title()
    {
        var model = new PopupWebViewModel(PopupLayer.First, PopupButtons.Cross);
        model.SetTitle("旅団のきまり");
        model.SetURL(HttpClient.GetApiURL(ApiName.TitleTermsOfService));
        // The await ends when the popup is shown; the player's answer comes later through the
        // observable. Closing by the back key must give exactly one answer.
        Observable<IPopupData> answers = play.Host.Await(PopupController.Show<PopupWebViewPresenter>(model));
        int closed = 0;
        answers.Subscribe(_ => closed++);
        play.Settle();
        Assert.Contains("旅団のきまり", play.Texts);
        Assert.Contains("第1条　同意", play.Texts);

        play.Back();
        Assert.Equal(1, closed);
        Assert.DoesNotContain("第1条　同意", play.Texts);
    }
}
