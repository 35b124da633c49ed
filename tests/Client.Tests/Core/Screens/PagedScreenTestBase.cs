using VEM.Server;

namespace VEM.Tests;

/// <summary>A test with a player on a screen that contains pages. The screen's back button leads to a plain screen.</summary>
public abstract class PagedScreenTestBase : IDisposable
{
    protected const string Refused = "だめです。";

    protected PagedScreenTestBase()
    {
        ComponentTypes.Add(typeof(HostScreenScope).Assembly);
        const string Plain = """
            <Group anchor="Stretch">
              <With.TestScreenScope/>
              <TestScreenView anchor="Stretch"><Use template="Kit/Button" id="ask" text="質問"/><VEMTextLabel id="answer"/></TestScreenView>
            </Group>
            """;
        Play.Add(
            new Dictionary<string, string>
            {
                ["Assets/Prefabs/Presenter/Shop.prefab"] =
                    """<Group anchor="Stretch"><With.HostScreenScope/><HostScreenView anchor="Stretch"/></Group>""",
                ["Assets/Prefabs/Presenter/Gacha.prefab"] = Plain,
                ["Assets/Prefabs/Presenter/CharaDetail.prefab"] = Plain,
                [TestPagePresenter.ListTemplate] = Page("一覧"),
                [TestPagePresenter.DetailTemplate] = Page("詳細"),
            }
        );
    }

    protected PlayHost Play { get; } = new();
    protected HostScreenModel Pages { get; } = new();

    static string Page(string text) =>
        $"""<TestPageView anchor="Stretch"><Use template="Kit/Button" id="button" text="{text}"/></TestPageView>""";

    protected void Enter() => Play.GoTo(Presenter.Shop, Pages, from: Presenter.Gacha);

    /// <summary>Makes the server refuse the calls that the pages send.</summary>
    protected void Refuse(int code = Refusal.NoticeOnly) => Play.Refuse(ApiName.InfoNewCheck, Refused, code);

    /// <summary>Checks that a page's button starts its action exactly once.</summary>
    protected void AssertAnswers(string button, TestPage page)
    {
        Pages.OnButton = _ => Task.CompletedTask;
        Pages.Log.Clear();
        Play.Tap(button);
        Assert.Equal([$"press {page}", "done"], Pages.Log);
    }

    public void Dispose()
    {
        Play.Dispose();
        GC.SuppressFinalize(this);
    }
}
