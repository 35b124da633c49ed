/*
 * Checks what becomes of a page's action when it finishes, fails, is refused by the server or is
 * cut short because the player leaves. The constructor enters the host screen, so a test starts on
 * the List page, puts a delegate into Pages.OnButton and taps the page's button. The page logs
 * "press List" before the delegate and "done" after it returns normally, so a log without "done"
 * shows that the action was broken off. Popup count, current screen and asset caches show what was
 * cleaned up.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class ActionTests : PagedScreenTestBase
{
    public ActionTests() => Enter();

    [Theory]
    [InlineData("ends")]
    [InlineData("throws")]
    [InlineData("is refused")]
    public void However_an_action_ends_the_cover_goes_and_input_is_back(string end)
    {
        // The refusal has to be in place before the tap, because the action sends its call during
        // the tap.
        if (end == "is refused")
            Refuse();
        Pages.OnButton = async page =>
        {
            await page.Cover();
            await page.Call();
            if (end == "throws")
                throw new InvalidOperationException("broken");
        };
        Play.Tap("一覧");
        if (end == "is refused")
        {
            // A click in nearly the same place only counts once the dialog has been seen.
            Play.Host.Run(0.5);
            Play.Tap("閉じる");
        }

        // A refused call ends the action just as an exception does: the code after page.Call() is
        // not reached.
        Assert.Equal(end == "ends", Pages.Log.Contains("done"));
        if (end == "throws")
            Play.Host.Excuse<InvalidOperationException>();
        // This replaces OnButton with an empty action and taps again, so it passes only if the
        // cover no longer blocks the button and the earlier action no longer holds input.
        AssertAnswers("一覧", TestPage.List);
    }

    [Fact]
    public void While_an_action_runs_no_trigger_counts_and_a_timers_action_waits_its_turn()
    {
        // Keeps the action pending until SetResult, so that the taps below fall into its running
        // time.
        var slow = new TaskCompletionSource();
        Pages.OnButton = page =>
        {
            page.Later(() =>
            {
                Pages.Log.Add("timer");
                return Task.CompletedTask;
            });
            return slow.Task;
        };
        Pages.Log.Clear();
        foreach (string button in new[] { "一覧", "一覧", "backBtn", "staminaBtn", "ホーム" })
            Play.Tap(button);
        Play.Back();
        Assert.Equal((Presenter.Shop, 0), (Play.Screen, PopupController.GetPopupLength()));
        Assert.Equal(["press List"], Pages.Log);

        slow.SetResult();
        Play.Settle();
        // The timer's action was handed over while the button's action still ran, so its entry
        // comes after "done".
        Assert.Equal(["press List", "done", "timer"], Pages.Log);
    }

    [Fact]
    public void A_question_takes_the_cover_away()
    {
        Pages.OnButton = async page =>
        {
            await page.Cover();
            await page.Question();
        };
        Play.Tap("一覧");
        // The answer can be tapped only if the question has lifted the cover that the action put
        // up before it.
        Play.Tap("はい");
        Assert.Contains("done", Pages.Log);
    }

    [Fact]
    public void A_refused_entry_leaves_its_menu_open_and_working()
    {
        Refuse();
        Pages.OnButton = page => page.Menu(page.Call);
        Play.Tap("一覧");
        // The second round shows that the menu still takes a press after a refusal has been
        // closed.
        for (int round = 0; round < 2; round++)
        {
            Play.Tap("えらぶ");
            Assert.True(Play.Sees(Refused));
            Play.Tap("閉じる");
        }
        // This button makes the menu's handler return false, which ends the menu and lets the
        // action reach "done".
        Play.Tap("やめる");
        Assert.Equal((0, "done"), (PopupController.GetPopupLength(), Pages.Log[^1]));
    }

    [Fact]
    public void Nothing_goes_on_after_a_failure_that_starts_the_client_anew()
    {
        Refuse(Refusal.Plain);
        Pages.OnButton = page => page.Menu(page.Call);
        Play.Tap("一覧");
        Play.Tap("えらぶ");
        Play.Tap("閉じる");
        Assert.Equal((Presenter.PreStart, 0), (Play.Screen, PopupController.GetPopupLength()));
        Assert.DoesNotContain("done", Pages.Log);
    }

    [Fact]
    public void Leaving_closes_the_popups_ends_the_action_and_gives_the_assets_back()
    {
        const string Picture = "Assets/AssetBundles/Sprites/Item/L/item_0010001.png";
        Pages.OnButton = async page =>
        {
            await page.Picture(Picture);
            // The screen change starts inside the menu's handler, so both the menu and the action
            // are still open when the screen goes.
            await page.Menu(() => page.Leave(new PresenterModel(Presenter.Gacha, null)));
        };
        Play.Tap("一覧");
        Assert.Contains(AssetWrapper<Sprite>.GetCache(), asset => asset.Path == Picture);
        Play.Tap("えらぶ");

        Assert.Equal((Presenter.Gacha, 0), (Play.Screen, PopupController.GetPopupLength()));
        Assert.DoesNotContain("done", Pages.Log);
        Assert.DoesNotContain(AssetWrapper<Sprite>.GetCache(), asset => asset.Path == Picture);
        Assert.DoesNotContain(AssetWrapper<Template>.GetCache(), asset => asset.Path == TestPagePresenter.ListTemplate);
    }

    [Fact]
    public void An_item_opens_over_the_popup_and_a_character_on_her_own_screen()
    {
        var reward = new RewardDetail(RewardType.Item, 10001) { Name = "星のしずく", IllustId = "item_0010001" };
        // The lambda captures the variable, not its value. Assigning a new reward below therefore
        // changes what the same open menu shows on the second press.
        Pages.OnButton = page => page.Menu(() => page.Detail(reward));
        Play.Tap("一覧");
        Play.Tap("えらぶ");
        Assert.True(Play.Sees("星のしずく"));
        Play.Back();

        reward = new RewardDetail(RewardType.Chara, Akari);
        Play.Tap("えらぶ");
        Assert.Equal(new CharaDetailRootElementsModel(Akari), SceneController.CurrentPresenter!.PresenterElementsModel);
        Assert.Equal((Presenter.Shop, 0), (SceneController.GetLastHistory()!.Presenter, PopupController.GetPopupLength()));
    }
}
