/*
 * Drives the event screens by tapping visible texts and checks theme events, the weekly challenge
 * and the choice of a player's damage step. Most tests start with Open, which moves the clock into
 * the event's next run, writes progress straight into the player's visit and only then opens the
 * screen. ReachSortie takes over after a stage has been tapped. One theory needs no screen and
 * compares two models built from the same steps. xUnit creates and disposes the class for each
 * test case, so clock and progress never carry over.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class ThemeAndWeeklyTests : IDisposable
{
    const int Sports = 610001;
    const int Pass = 610002;
    const int Lights = 610003;
    const int Weekly = 1100001;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>Opens an event on this day of its next run; the first day is 0. The player has visited the event before.</summary>
    void Open(int quest, int cleared = 0, int day = 0, (int Stage, long Damage)? best = null)
    {
        // Only dates are subtracted, so the clock moves by whole days and keeps its time of day.
        // If the next run starts in 3 days, day 11 advances it by 14.
        play.Time.Advance(
            TimeSpan.FromDays(day + play.Arrange(call => call.VisitEvent(quest).Run.Next().FirstMinute.Date - call.Now.Date).Days)
        );
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(quest);
            visit.Know();
            // Results are keyed by quest * 1000 + stage number: two cleared stages of 610003
            // become 610003001 and 610003002. With cleared at 0 the range is empty and nothing is
            // written.
            foreach (int number in Enumerable.Range(1, cleared))
                visit.Progress.Stages.Results[quest * 1000 + number] = new(Rank: 1);
            // This pattern doesn't match null, so without a best damage the visit keeps none.
            if (best is var (stage, damage))
                visit.Progress.BestDamage[quest * 1000 + stage] = damage;
        });
        play.OpenEvent(quest);
    }

    void ReachSortie()
    {
        // Popups may cover the sortie screen once a stage has been tapped. Hiding them is started
        // but not awaited; the wait for the button's text gives it time to finish.
        play.Settle();
        PopupController.HideAll(immediately: true).Forget();
        play.WaitFor("出撃");
    }

    [Theory]
    [InlineData(Sports, "テーマイベント", "トッシンボア", false)]
    [InlineData(Pass, "勇者の特訓", "きりかぶじいや", false)]
    [InlineData(Lights, "記念イベント", "さまよう灯り", true)]
    public void Each_pattern_has_its_title_rows_and_buttons(int quest, string title, string row, bool hasChallenge)
    {
        Open(quest);
        Assert.Contains(title, play.Texts);
        // The challenge tab and the reward list belong together: a pattern has both or neither.
        Assert.Equal((hasChallenge, hasChallenge), (play.Texts.Contains("チャレンジ"), play.Sees("報酬一覧")));
        play.Tap(row);
        ReachSortie();
        Assert.True(play.Sees("ThemeChara"));
    }

    [Fact]
    public void The_popups_tell_the_theme_and_the_trophies_until_the_event_has_ended()
    {
        Open(Sports);
        play.Tap("テーマキャラ");
        ThemeTag[] tags = Theme.Of(EventTable.Get(Sports)).Tags;
        play.WaitFor($"攻撃力+{tags.Sum(tag => tag.Attack) / 100}%・HP+{tags.Sum(tag => tag.Hp) / 100}%");
        play.Back();
        play.Tap("トロフィー");
        play.WaitFor(TrophyTable.LookOf(6112).Name);
        play.Back();

        play.GoTo(Presenter.Home);
        // By day 11 the theme and trophy buttons have to be gone, while the missions stay
        // reachable.
        Open(Sports, day: 11);
        Assert.Equal((false, false, true), (play.Sees("テーマキャラ"), play.Sees("トロフィー"), play.Sees("ミッション")));
    }

    [Fact]
    public void The_challenge_tab_is_kept_and_each_reward_list_marks_its_own_stage()
    {
        EventStage first = EventTable.Get(Lights).StageAt(101);
        // The damage lies 500 above the need of the third step (index 2), which is why three
        // rewards are expected to be marked at the end.
        long damage = first.Steps[2].Need + 500;
        Open(Lights, cleared: 2, best: (first.No, damage));
        play.Tap("チャレンジ");
        play.Tap(first.Name);
        ReachSortie();
        Assert.Contains($"制限時間：{first.Limit}CT", play.Texts);
        play.Back();
        play.WaitFor($"{damage:#,0}");
        // The row of an ordinary stage would be visible if going back had reset the tab.
        Assert.DoesNotContain("さまよう灯り", play.Texts);

        play.Tap("報酬一覧");
        play.WaitFor("ダメージ報酬一覧");
        // The list opens on a stage without a best damage. Marks may appear only after the stage
        // that was played has been chosen.
        Assert.DoesNotContain("獲得済み", play.Texts);
        play.Tap(first.Name);
        Assert.Equal(3, play.Texts.Count(text => text == "獲得済み"));
    }

    [Fact]
    public void The_weekly_challenge_begins_with_the_ordinary_teams_and_keeps_its_own()
    {
        // Only stage 2 gets a best damage, so one row must show points and another the dash.
        Open(Weekly, best: (2, 1_234_567));
        Assert.Superset(new HashSet<string> { "- pt", "1,234,567pt" }, play.Texts.ToHashSet());
        play.Tap(EventTable.Get(Weekly).StageAt(1).Name);
        ReachSortie();
        Assert.Contains("陽ノ瀬 あかり", play.Texts);
        VEM.Server.Team before = play.Arrange(call => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, 1));
        play.Tap("おまかせ編成");
        play.Tap("決定");
        TeamBook after = play.Arrange(call => call.Player.Get<TeamBook>());
        // Ordinary team 1 was read before the automatic choice. It has to be the same afterwards,
        // while the team stored under "weekly 1" must now differ from it.
        Assert.Equal(before, after.Get(TeamSet.Ordinary, 1));
        Assert.NotEqual(before, after.Teams["weekly 1"]);
    }

    [Theory]
    [InlineData(0, -1, 2)]
    [InlineData(200, 2, 1)]
    [InlineData(999, 3, 0)]
    public void The_strip_and_the_rewards_agree_on_the_players_step(long damage, int step, int rewardRow)
    {
        // The needs are 100, 200 and 300, and reaching a need exactly counts: 200 gives step 2.
        // The rewards list holds the steps in reverse, so step 2 is in row 1 and step 3 in row 0.
        // Without damage no step is marked (-1), and the row is the last one, 2.
        EnchantQuestHpStepData[] steps =
        [
            .. Enumerable.Range(1, 3).Select(no => new EnchantQuestHpStepData { step = no, need_total_damage = no * 100 }),
        ];
        EnchantQuestDamageRewardList[] paid =
        [
            .. Enumerable
                .Reverse(steps)
                .Select(each => new EnchantQuestDamageRewardList { step = each.step, need_total_damage = each.need_total_damage }),
        ];
        var rewards = new EnchantRewardListItemModel(new() { reward_list_by_need_total_damage = paid }, damage, "");

        Assert.Equal(step, DamageSteps.ByDamage(steps, damage).MyStep);
        Assert.Equal((step, rewardRow), (rewards.DropList.Find(drop => drop.IsMyStep)?.Step ?? -1, rewards.MyStepIndex));
    }

    [Theory]
    [InlineData(Lights)]
    [InlineData(Weekly)]
    public void No_row_of_taps_leaves_a_dead_screen(int quest)
    {
        Open(quest, cleared: 2);
        // Integer division by 100 turns 610003 into 6100, the number of its event type. The proof
        // then shows that the event and its reward list can still be opened.
        new Walk(play, Presenter.Quest) { Elements = () => ((QuestEventType)(quest / 100)).WayInto(quest) }.Take(taps: 200, proof: () =>
        {
            play.GoTo(Presenter.Home);
            play.OpenEvent(quest);
            play.Tap("報酬一覧");
            play.WaitFor("ダメージ報酬一覧");
            play.Back();
        });
    }
}
