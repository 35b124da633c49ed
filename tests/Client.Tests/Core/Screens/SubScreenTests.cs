/*
 * Checks the life of pages that share one host screen: when they are built, kept, switched,
 * overtaken, nested and ended. The tests call Enter themselves, so that they can set Pages.OnSetup
 * before the first page is built. Switch then changes Pages.Type, and Pages.Log shows which
 * set-ups ran and which pages really opened. The last test leaves the test pages aside and checks
 * the sub-screens that the game itself declares.
 */
namespace VEM.Tests;

public sealed class SubScreenTests : PagedScreenTestBase
{
    /// <summary>
    /// Sets the values one after the other and settles only at the end, so several pages count as
    /// switches at once. The log then holds only what these switches caused.
    /// </summary>
    void Switch(params TestPage[] pages)
    {
        Pages.Log.Clear();
        foreach (TestPage page in pages)
            Pages.Type.Value = page;
        Play.Settle();
    }

    [Fact]
    public void Pages_are_built_when_used_kept_and_ended_with_their_host()
    {
        Enter();
        Assert.Equal(["setup List", "open List"], Pages.Log);
        Assert.DoesNotContain(AssetWrapper<Template>.GetCache(), asset => asset.Path == TestPagePresenter.DetailTemplate);
        TestPageView? list = Play.Find<TestPageView>();

        Switch(TestPage.Detail);
        TestPageView? detail = Play.Find<TestPageView>();
        Switch(TestPage.Skills);
        Assert.Same(detail, Play.Find<TestPageView>());
        Assert.False(Play.Sees("一覧"));
        // Detail's presenter is still alive on the same view, so this also shows that the button
        // reaches only the page now showing.
        AssertAnswers("詳細", TestPage.Skills);

        Play.Back();
        Assert.Same(list, Play.Find<TestPageView>());
        AssertAnswers("一覧", TestPage.List);

        Pages.Log.Clear();
        Play.Tap("backBtn");
        Assert.Equal(Presenter.Gacha, Play.Screen);
        // The pages end in the order in which they were first built, including those not showing
        // at the time.
        Assert.Equal(["end List", "end Detail", "end Skills"], Pages.Log);
    }

    [Fact]
    public void Of_two_switches_at_once_only_the_later_runs()
    {
        Enter();
        Switch(TestPage.Detail, TestPage.Skills);
        // Detail was replaced before its set-up began, so it leaves no entry at all.
        Assert.Equal(["setup Skills", "open Skills"], Pages.Log);
        Switch(TestPage.List, TestPage.Skills);
        AssertAnswers("詳細", TestPage.Skills);
    }

    [Fact]
    public void A_switch_overtakes_a_slow_set_up()
    {
        var slow = new TaskCompletionSource();
        Pages.OnSetup = (_, page) => page == TestPage.Detail ? slow.Task : Task.CompletedTask;
        Enter();
        Switch(TestPage.Detail);
        Pages.Type.Value = TestPage.List;
        // Detail's set-up finishes only after the switch to List. Its late end must not open the
        // page, so the log has "setup Detail" but no "open Detail".
        slow.SetResult();
        Play.Settle();
        Assert.Equal(["setup Detail", "setup List", "open List"], Pages.Log);
        Assert.False(Play.Sees("詳細"));
        AssertAnswers("一覧", TestPage.List);
    }

    [Fact]
    public void A_set_up_may_lead_on_to_another_page()
    {
        Pages.OnSetup = (presenter, _) =>
        {
            // The switch happens while List is still being set up, so List does not open. The
            // delegate runs for Detail too, where setting the same value again starts no further
            // switch.
            Pages.Type.Value = TestPage.Detail;
            return presenter.Call();
        };
        Enter();
        Assert.Equal(["setup List", "setup Detail", "open Detail"], Pages.Log);
    }

    [Fact]
    public void A_switch_ends_the_action_and_the_popup_of_the_page_before()
    {
        Enter();
        Pages.OnButton = page => page.Question();
        Play.Tap("一覧");
        Switch(TestPage.Detail);
        // No "done" appears, so the action waiting for the question was ended by the switch, not
        // answered.
        Assert.Equal(["setup Detail", "open Detail"], Pages.Log);
        AssertAnswers("詳細", TestPage.Detail);
    }

    /// <summary>
    /// Detail fails inside its set-up, after logging it, and shows the server's message. Broken
    /// fails for want of a template before its presenter logs anything, and ends in an exception
    /// instead. In both cases List is set up and opened again.
    /// </summary>
    [Theory]
    [InlineData(TestPage.Detail, Refused, "setup Detail,setup List,open List")]
    [InlineData(TestPage.Broken, null, "setup List,open List")]
    public void A_page_that_cannot_open_leaves_the_player_on_the_one_before(TestPage wanted, string? notice, string log)
    {
        Pages.OnSetup = (presenter, page) => page == TestPage.Detail ? presenter.Call() : Task.CompletedTask;
        Enter();
        Refuse();
        Switch(wanted);
        if (notice is not null)
        {
            Assert.True(Play.Sees(notice));
            Play.Tap("閉じる");
        }
        else
            Play.Host.Excuse<InvalidOperationException>();
        // Type must be back at List as well, or the model would name a page that is not showing.
        Assert.Equal((TestPage.List, log), (Pages.Type.Value, string.Join(',', Pages.Log)));
        AssertAnswers("一覧", TestPage.List);
    }

    [Fact]
    public void A_screen_whose_first_page_cannot_open_goes_back()
    {
        (Pages.Type.Value, Pages.OnSetup) = (TestPage.List, (presenter, _) => presenter.Call());
        Refuse();
        Enter();
        Play.Tap("閉じる");
        Assert.Equal((Presenter.Gacha, null), (Play.Screen, SceneController.GetLastHistory()));
        Play.Tap("質問");
        Assert.True(Play.Sees("旅に出ますか？"));
    }

    [Fact]
    public void When_the_page_before_fails_too_the_screen_goes_back()
    {
        Pages.OnSetup = (presenter, _) => presenter.Call();
        Enter();
        // Refusing only after Enter lets List open the first time. Its set-up then fails when the
        // host falls back to it, so there are two messages to close.
        Refuse();
        Switch(TestPage.Detail);
        Play.Tap("閉じる");
        Play.Tap("閉じる");
        Assert.Equal(Presenter.Gacha, Play.Screen);
    }

    [Fact]
    public void A_page_hosts_others_for_the_length_of_its_visit()
    {
        var inner = new HostScreenModel { Type = { Value = TestPage.Detail } };
        Pages.OnSetup = (presenter, page) => page == TestPage.List ? presenter.Nest(inner) : Task.CompletedTask;
        Enter();
        Play.Tap("詳細");
        Play.Tap("backBtn");
        // The nested page's back button changes only the inner model, so the inner host goes to
        // List and the outer screen stays.
        Assert.Equal(["setup Detail", "open Detail", "press Detail", "done", "setup List", "open List"], inner.Log);

        Switch(TestPage.Skills);
        inner.Log.Clear();
        // The page that hosted the inner pages is no longer showing, so a change of their model
        // must not build anything.
        inner.Type.Value = TestPage.Detail;
        AssertAnswers("詳細", TestPage.Skills);
        Assert.Empty(inner.Log);
    }

    [Fact]
    public void Every_sub_screen_of_the_game_is_declared_once_and_has_its_template()
    {
        SubScreen[] all = [.. SubScreen.In(typeof(SubScreen).Assembly)];
        // The enum's name is part of the key because different enums may have members of the same
        // name.
        string[] declared = [.. all.Select(screen => $"{screen.Type.GetType().Name}.{screen.Type}")];
        Assert.Distinct(declared);
        IEnumerable<string> members =
            from type in all.Select(screen => screen.Type.GetType()).Distinct()
            from name in Enum.GetNames(type)
            where name is not ("None" or "Max")
            select $"{type.Name}.{name}";
        // Finds members without a declaration, but only in enums that have at least one declared
        // member, since the enums are taken from the declarations.
        Assert.Empty(members.Except(declared));
        Assert.All(all, screen => Assert.True(AssetManager.AssetExists(screen.Template), screen.Template));
    }
}
