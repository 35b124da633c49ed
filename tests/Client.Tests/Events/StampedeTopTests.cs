/*
 * Tests a stampede event, in which wins fill a gauge that finally calls a guerrilla boss. Visit
 * prepares a returning player with a chosen gauge and opens the event, and the tests then go
 * through the normal tab, the boss tab and the announcement between them. Fights are played by the
 * inherited FightAndReturn. Expected texts are built from the server's tables and the player's
 * state.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class StampedeTopTests : SortieSceneTestBase
{
    const int Quest = 1400001;
    /// <summary>
    /// Stage ids are the event id times 1000 plus a number, here 1400001011, which still fits into
    /// an int.
    /// </summary>
    const int Boss = Quest * 1000 + 11;
    const int Ticket = 26141;
    const string Arrival = "ゲリラボスが出現しました！";

    /// <summary>Opens the event for a player who has visited it before, and has cleared the first stage with the highest rank.</summary>
    void Visit(int gauge)
    {
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(Quest);
            visit.Know().Top<StampedeEventTopEntity>();
            visit.Progress.Stages.Results[Quest * 1000 + 1] = new(StageRules.Values.TopRank);
            visit.Gauge().Percentage = gauge;
        });
        play.OpenEvent(Quest);
    }

    /// <summary>
    /// The rows cover both ends and some borders: 10 is still step 1 but 11 is step 2, only 100 is
    /// tested for the last step 6, and a negative value counts as empty.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 0)]
    [InlineData(10, 1)]
    [InlineData(11, 2)]
    [InlineData(51, 4)]
    [InlineData(90, 5)]
    [InlineData(100, 6)]
    public void The_gauge_has_seven_steps(int percentage, int step) => Assert.Equal(step, GuerrillaBossGaugeView.StepOf(percentage));

    [Fact]
    public void A_win_calls_the_boss_who_is_hurt_then_beaten_and_pays_medals()
    {
        // At 95 a single win is enough to fill the gauge.
        Visit(gauge: 95);
        play.Tap(EventTable.Get(Quest).TabOf(EventTable.FindStage(Boss)!).Name);
        play.WaitFor("ステージをクリアしてゲージをためると、\nゲリラボスがあらわれます");
        play.Host.Run(3);
        play.Tap("初級");
        FightAndReturn();
        play.WaitFor(Arrival);
        play.Tap("OK");
        // One character alone should hurt the boss without beating it, so that the wounds can be
        // checked before the second fight.
        play.Arrange(call => call.Player.Get<TeamBook>().Set(TeamSet.Ordinary, 1, new([Ruri], [])));
        play.Tap("挑戦する");
        FightAndReturn();
        EventStage boss = EventTable.FindStage(Boss)!;
        long left = play.Arrange(call => call.VisitEvent(Quest).HpLeft(boss));
        Assert.True(left < boss.MaxHp && play.Sees($"{left:N0} / {boss.MaxHp:N0}"), play.Describe());
        play.Tap("挑戦する");
        // The damage is set to one less than the full hit points, so the boss enters the second
        // fight with a single point left and any hit beats it.
        play.Arrange(call => call.VisitEvent(Quest).Progress.Wounds.Damage[Boss] = boss.MaxHp - 1);
        FightAndReturn();
        play.WaitFor("ゲリラボスメダル報酬");
        play.Back();
        Assert.True(play.Sees("初級"));
    }

    [Fact]
    public void A_skip_that_calls_the_boss_names_what_was_cancelled_and_leads_to_its_tab()
    {
        Visit(gauge: 95);
        int tickets = play.Held(Ticket);
        play.Tap("初級");
        play.Tap("Skip");
        play.Tap("最大");
        play.Tap("スキップ", near: "キャンセル");
        // Sixty taps at half a second each give the skip thirty seconds to play out. If the
        // warning never comes, the following wait fails.
        for (int taps = 0; taps < 60 && !play.Sees("WARNING"); taps++)
        {
            play.Host.Tap(new Vector2(0, -320));
            play.Host.Run(0.5);
        }
        play.WaitFor(Arrival);
        // One skip ran and called the boss, and the rest were cancelled. With 3 tickets and a
        // limit of at least 3, the text names 2.
        Assert.Contains(play.Texts, text => text.StartsWith($"キャンセルされた{Math.Min(tickets, StageRules.Values.MostSkips) - 1}回分"));
        play.Tap("OK");
        // Cancelled skips cost nothing, so just one ticket is gone.
        Assert.Contains($"{tickets - 1}", play.Texts);
        play.Back();
        play.WaitFor("挑戦する");
        Assert.False(play.Sees(Arrival));
    }

    [Fact]
    public void Banners_of_missions_wait_until_the_boss_has_been_announced()
    {
        const string Mission = "群れを止めよう";
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(Quest);
            visit.Know().Top<StampedeEventTopEntity>();
            (visit.Gauge().Boss, visit.Gauge().IsNews) = (Boss, true);
        });
        play.OpenEvent(Quest);
        play.WaitFor(Arrival);
        MissionNoticeManager banners = GameManager.Instance.MissionNoticeManager;
        banners.InjectData([new() { title = Mission, max_progress = 3 }]);
        banners.Show();
        // The announcement stays open for thirty seconds. A banner that did not wait could have
        // come and gone in that time and would be missing after OK.
        play.Host.Run(30);
        play.Tap("OK");
        play.WaitFor(Mission);
    }

    [Fact]
    public void Without_items_no_battle_starts()
    {
        Visit(gauge: 0);
        // Paying exactly what the player holds brings the tickets down to zero.
        play.Arrange(call => call.Pay(Reward.Item(Ticket, call.Held(Ticket))));
        play.Tap("初級");
        play.Tap("Start");
        play.WaitFor($"「{play.Arrange(call => call.Describe(Reward.Item(Ticket)).Name)}」が足りません\n開催中は毎日とどきます");
    }
}
