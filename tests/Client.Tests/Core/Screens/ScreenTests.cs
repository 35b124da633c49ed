/*
 * Puts a minimal test screen in the place of Home and Gacha and drives it by taps, the back key
 * and the footer. The constructor registers the test components, resets the shared IsTop flag and
 * adds both templates, which must happen before a test enters a screen. The screen's question
 * writes the id of the pressed button to its label, and the tests read from it how the dialog
 * ended. Other screens, such as the shop, are not replaced here.
 */
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of what all screens inherit from their base: header, footer, back key, history, covers and dialogs.</summary>
public sealed class ScreenTests : IDisposable
{
    /// <summary>
    /// The placeholder is filled with the screen's name, giving "Homeで質問" and "Gachaで質問", so the
    /// button's text tells which of the two screens is showing.
    /// </summary>
    const string Screen = """
        <Group anchor="Stretch">
          <With.TestScreenScope/>
          <TestScreenView anchor="Stretch">
            <Use template="Kit/Button" id="ask" text="{0}で質問" at="0 60"/>
            <VEMTextLabel id="answer" at="0 -60" size="300 60" name="Answer"/>
          </TestScreenView>
        </Group>
        """;

    readonly PlayHost play = new();

    public ScreenTests()
    {
        ComponentTypes.Add(typeof(TestScreenScope).Assembly);
        // The flag is static and outlives a test. The footer test sets it to true, so it is reset
        // here.
        TestScreenPresenter.IsTop = false;
        play.Add(new[] { Presenter.Home, Presenter.Gacha }.ToDictionary(KeyOf, screen => Screen.Replace("{0}", $"{screen}")));
    }

    static string KeyOf(Presenter screen) => $"Assets/Prefabs/Presenter/{screen}.prefab";

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_screen_opens_asks_hears_and_goes_back()
    {
        play.GoTo(Presenter.Home);
        play.GoTo(Presenter.Gacha, from: Presenter.Home);
        Assert.Contains("?", play.Texts);

        play.Tap("Gachaで質問");
        Assert.Contains("旅に出ますか？", play.Texts);
        play.Tap("はい");
        Assert.Contains("答え 2", play.Texts);

        play.Tap("Gachaで質問");
        // With the dialog open the back key only closes it, which counts as answer -1. The next
        // press leaves the screen.
        play.Back();
        Assert.Contains("答え -1", play.Texts);
        Assert.Equal(Presenter.Gacha, play.Screen);
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
        Assert.True(play.Sees("Homeで質問"));
    }

    [Fact]
    public void Without_a_history_the_way_back_leads_home()
    {
        play.GoTo(Presenter.Gacha);
        play.Tap("backBtn");
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void Of_two_ways_at_once_the_later_leads_on()
    {
        play.GoTo(Presenter.Home);
        // Neither task is awaited before the second change starts, so the two compete. The
        // overtaken one reports false.
        Task<bool> first = SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Gacha, null), null, true));
        Task<bool> second = SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Home, null), null, true));
        Assert.Equal((false, true), (play.Host.Await(first), play.Host.Await(second)));
        // Gives the overtaken change time to show its screen, should it still go on.
        play.Host.Run(1);
        Assert.Equal((true, false), (play.Sees("Homeで質問"), play.Sees("Gachaで質問")));
    }

    [Fact]
    public void The_footer_changes_screens()
    {
        play.GoTo(Presenter.Gacha, from: Presenter.Home);
        play.Tap("Gachaで質問");
        play.Tap("いいえ");
        Assert.Contains("答え 1", play.Texts);

        // Set while Gacha is already open, so it is Home that gets built as a top screen. Arriving
        // there leaves no history, and the back key then asks about returning to the title.
        TestScreenPresenter.IsTop = true;
        play.Tap("ホーム");
        Assert.Equal((Presenter.Home, null), (play.Screen, SceneController.GetLastHistory()));
        play.Back();
        Assert.Contains("タイトルへ戻りますか？", play.Texts);
        play.Tap("閉じる");
        play.Tap("ホーム");
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void Stamina_is_refilled_without_leaving_the_screen()
    {
        play.GoTo(Presenter.Gacha, from: Presenter.Home);
        play.Tap("staminaBtn");
        const int drink = 10002;
        HomeStaminaMaterial[] ways = ((HomeStaminaDataRepository)RepositoryClient.Get(ApiName.HomeStaminaData)!).result.mtrl_list;
        // The test later picks the largest amount, so the gain is the effect of one drink times
        // the number held. It is computed before the drinks are used up.
        int gain = ways.Single(way => way.item_id == drink).eff_value * play.Held(drink);
        play.Tap("使う", near: ways[0].item_name);
        play.Tap("キャンセル");
        play.Tap("使う", near: ItemTable.Get(drink).Name);
        play.Tap("btns", near: "最大");
        play.Tap("使う");
        Assert.Contains("スタミナを回復しました", play.Texts);
        int max = play.Player.Get<ProfileBook>().MaxStamina;
        // The refill goes beyond the maximum: the whole gain is added on top of a full bar.
        Assert.Contains($"{max + gain}/{max}", play.Texts);
        play.Tap("閉じる");
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void Too_few_stones_lead_to_the_shop()
    {
        // Paying all but 40 stones leaves exactly 40, too few for the refill.
        play.Arrange(call => call.Pay(Reward.Stones(call.Stones() - 40)));
        play.GoTo(Presenter.Gacha);
        play.Tap("staminaBtn");
        // Scrolls the list until the entry for stones can be tapped. The same drag is needed again
        // after the refusal below.
        play.Host.Drag(new Vector2(-100, -120), new Vector2(-100, 300));
        play.Host.Run(1);
        play.Tap("使う", near: ItemTable.Get(ItemTable.Stone).Name);
        play.Tap("いいえ");
        Assert.True(play.Sees("スタミナ回復"));

        play.Host.Drag(new Vector2(-100, -120), new Vector2(-100, 300));
        play.Host.Run(1);
        play.Tap("使う", near: ItemTable.Get(ItemTable.Stone).Name);
        play.Tap("ショップへ");
        play.WaitFor("購入一覧");
        // One press may only step back within the shop, so it is repeated until the shop is left.
        while (play.Screen == Presenter.Shop)
            play.Back();
        play.Tap("staminaBtn");
        Assert.True(play.Sees("スタミナ回復"));
    }

    [Fact]
    public void A_screen_whose_guide_cannot_be_fetched_goes_on()
    {
        play.GoTo(Presenter.Gacha);
        // Returning null lets the other calls through unchanged; only the guide's data is refused.
        play.Server.Interfere = name =>
            name != ApiName.SubTutorialDataList
                ? null
                : new Interference { Envelope = answer => (answer.code, answer.error_msg) = (Refusal.NoticeOnly, "だめです。") };
        play.Tap("helpBtn");
        Assert.True(play.Sees("だめです。"));
        play.Tap("閉じる");
        play.Tap("Gachaで質問");
        Assert.Contains("旅に出ますか？", play.Texts);
    }
}
