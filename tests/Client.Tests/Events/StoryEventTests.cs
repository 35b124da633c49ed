/*
 * Plays a story event from the event list to its stages, bosses, missions and other screens, and
 * checks where each way back ends. The constructor hooks into the server, so that calls records
 * what the client asks for and refused makes one kind of call fail, and then moves the clock to a
 * day on which the event runs. Tests write progress with Clear, open the screen with OpenTop or
 * with OpenList and TapRow, and play battles with the inherited helpers. Progress has to be
 * written before the screen opens in order to show up on it.
 */
using VEM.Battle;
using VEM.Server;
using VEM.Story;

namespace VEM.Tests;

/// <summary>Tests of the list of events, and of what the main screens of all events have in common. They use a story event.</summary>
public sealed class StoryEventTests : BattleSceneTestBase
{
    const int Moon = 200001;
    const int Coin = 26001;
    const int Ticket = 26003;

    /// <summary>
    /// Names of the server calls in the order in which they came, refused ones included. Tests
    /// clear it to look at a later stretch alone.
    /// </summary>
    readonly List<ApiName> calls = [];
    /// <summary>
    /// The call that is answered with an error, or null to let everything pass. It is read at each
    /// call, so a test can change it midway.
    /// </summary>
    ApiName? refused;

    public StoryEventTests()
    {
        // Guides count as seen except the one for story events, which ReadGuide waits for on a
        // first visit.
        foreach (SubTutorialSceneType pages in Enum.GetValues<SubTutorialSceneType>())
            GameManager.Instance.SetSubTutorialFlgs(pages, pages != SubTutorialSceneType.StoryEvent);
        // The name is recorded before the decision, and returning null leaves the server's own
        // answer untouched.
        play.Server.Interfere = name =>
        {
            calls.Add(name);
            return name == refused
                ? new() { Envelope = envelope => (envelope.code, envelope.error_msg) = (6003, "いまは入れません") }
                : null;
        };
        GoToDay(isRunning: true);
    }

    /// <summary>
    /// Goes forward day by day until the event is in the wanted state, and not at all if it already
    /// is.
    /// </summary>
    void GoToDay(bool isRunning)
    {
        while (play.Arrange(call => call.VisitEvent(Moon).IsRunning) != isRunning)
            play.Time.Advance(TimeSpan.FromDays(1));
    }

    /// <summary>
    /// Writes the result that unlocks later stages and also reports the deed, which the missions
    /// count. Number 101 becomes stage 200001101.
    /// </summary>
    void Clear(params int[] numbers) =>
        play.Arrange(call =>
        {
            foreach (int number in numbers)
            {
                call.VisitEvent(Moon).Progress.Stages.Results[Moon * 1000 + number] = new(Rank: 5);
                call.Did(DeedKind.StageCleared, Moon * 1000 + number);
            }
        });

    /// <summary>Opens the event's main screen for a player who has already seen all of its announcements.</summary>
    void OpenTop()
    {
        play.Arrange(call => call.VisitEvent(Moon).Know().Top<StoryEventTopEntity>());
        play.OpenEvent(Moon);
        play.WaitFor("exchangeBtn");
    }

    void OpenList()
    {
        play.GoTo(Presenter.Quest, new QuestEventListPresenterElementsModel { QuestType = QuestSubPresenterType.EventList });
        play.WaitFor("eventList");
    }

    /// <summary>
    /// Needs an open list, because the row's index comes from the client's last answer for it. The
    /// list is scrolled to that index and its rows are refreshed, so that the row exists under its
    /// name when it is tapped.
    /// </summary>
    void TapRow(int questId)
    {
        ListView list = play.Find("eventList")!.Get<ListView>()!;
        var events = ((QuestEventListRepository)RepositoryClient.Get(ApiName.QuestEventList)!).result.event_list;
        list.SetScrollPosition(Array.FindIndex(events, each => each.quest_id == questId), events.Length, isHorizontal: false);
        list.UpdateItemViews(forceRepaint: false, vNSave: false, vN: 1);
        play.Tap($"Event{questId}");
    }

    void ReadGuide()
    {
        // The guide appears some time after the screen, so closing popups at once could miss it.
        Until(() => play.Find<PopupSubTutorialView>() is not null);
        play.ClosePopups();
    }

    int Held(int item) => play.Held(item);

    static string NameOf(int stage) => EventTable.Get(Moon).StageAt(stage).Name;

    [Theory]
    [InlineData(null)]
    [InlineData(ApiName.PlayStory)]
    [InlineData(ApiName.StoryDataSave)]
    public void A_first_visit_tells_its_story_whatever_becomes_of_the_answers_and_a_second_does_not(ApiName? failing)
    {
        OpenList();
        // The refusal is set after the list has loaded, so it hits the visit itself. The null row
        // is the ordinary course without a failure.
        refused = failing;
        TapRow(Moon);
        // The part before "is var _" closes an error message if there is one, and its result is
        // ignored. The search for the key visual therefore runs on each poll, with or without an
        // error.
        Until(() => (play.Sees("いまは入れません") && play.TapAny("閉じる")) is var _ && play.Find<PopupEventKeyVisualView>() is not null);
        ReadGuide();
        play.Back();
        calls.Clear();
        TapRow(Moon);
        play.Tap("effectCharaBtn");
        play.Tap("シスター");
        play.WaitFor($"+{EventTable.Get(Moon).Bonus.Sisters.Values.First()}%");
        // Since the calls were cleared after the first visit, this shows that the second one
        // neither plays nor saves a story, and that the bonus popup asks the server for nothing.
        Assert.Equal([ApiName.StoryEventTop], calls);
    }

    [Fact]
    public void A_refused_top_returns_to_the_list_and_refused_missions_to_the_top()
    {
        play.Arrange(call => call.VisitEvent(Moon).Know().Top<StoryEventTopEntity>());
        OpenList();
        refused = ApiName.StoryEventTop;
        TapRow(Moon);
        play.Tap("閉じる");
        play.WaitFor("eventList");
        // Moving the refusal to the missions lets the top through this time, so the error must
        // lead back to the top and not to the list.
        refused = ApiName.StoryEventMissionList;
        TapRow(Moon);
        play.Tap("missionBtn");
        play.Tap("閉じる");
        play.Tap("effectCharaBtn");
        play.WaitFor("Orvane");
    }

    [Fact]
    public void The_extra_tower_is_entered_from_the_list_and_left_for_it()
    {
        int tower = play.Arrange(call =>
        {
            // The tower counts as already entered, so the row leads directly to its screen with
            // the departure button.
            call.AscentOf(call.RunningTower()).HasEntered = true;
            return call.RunningTower().Id;
        });
        OpenList();
        TapRow(tower);
        play.WaitFor("Depart");
        play.Back();
        play.WaitFor("eventList");
    }

    [Fact]
    public void The_arena_leads_only_back()
    {
        const int Arena = 400001;
        OpenList();
        TapRow(Arena);
        play.WaitFor("港の闘技場");
        play.Back();
        play.WaitFor("eventList");
        // The direct way into the arena is tried as well as the row in the list.
        play.OpenEvent(Arena);
        play.WaitFor("港の闘技場");
    }

    [Theory]
    [InlineData("storyBtn", Presenter.Story)]
    [InlineData("exchangeBtn", Presenter.Shop)]
    public void Each_way_out_leads_back_to_the_same_tab(string button, Presenter screen)
    {
        // With stages 101 and 102 cleared, the boss tab has its first boss to show, which is what
        // the return is checked by.
        Clear(101, 102);
        OpenTop();
        play.Tap("ボス");
        play.Tap(button);
        Until(() => play.Screen == screen);
        play.Settle();
        play.Back();
        play.WaitFor("ボス 1");
    }

    [Fact]
    public void A_boss_takes_a_ticket_and_the_battle_returns_to_its_tab()
    {
        Clear(101, 102);
        play.Arrange(call => call.Grant(Reward.Item(Ticket, 2)));
        int tickets = Held(Ticket);
        // Long frames, triple speed and automatic play shorten the battle. They must be set before
        // it begins.
        play.Host.FrameTime = 1.0 / 20;
        Store.SetBattleSpeed(3);
        Store.SetBattleAuto(true);
        OpenTop();
        play.Tap("ボス");
        play.Tap("ボス 1");
        play.Tap("Start");
        Until(() => play.Find<BattleStage>() is { IsFighting: true });
        PlayOut(play.Find<BattleStage>()!);
        HurryTo("goToHomeNext");
        // The second boss is now offered, which shows that the win counted and that the boss tab
        // was kept.
        play.WaitFor("ボス 2");
        Assert.Equal(tickets - 1, Held(Ticket));
    }

    [Fact]
    public void The_special_boss_shows_its_wounds_the_arrows_go_round_and_a_skip_takes_tickets()
    {
        Clear(101, 102, 301, 302, 303);
        play.Arrange(call =>
        {
            EventStage whale = EventTable.FindStage(Moon * 1000 + 304)!;
            // A quarter of the hit points is taken away, so the gauge should stand at 0.75.
            // Integer division may lose a fraction, hence the loose precision.
            call.VisitEvent(Moon).Progress.Wounds.Damage[whale.Id] = whale.MaxHp / 4;
            call.Grant(Reward.Item(Ticket, 5));
        });
        OpenTop();
        play.Tap("ボス");
        Assert.Equal(0.75, play.Find("bossHpGauge")!.Get<Slider>()!.Value, precision: 2);
        play.Tap("SPECIAL");
        play.Tap("StageLeft");
        // Left and then right must end at the same boss, and one more step to the right must leave
        // it again.
        play.Tap("StageRight");
        play.WaitFor(NameOf(304));
        play.Tap("StageRight");
        Assert.False(play.Sees(NameOf(304)));
        play.Tap("Skip");
        play.Tap("スキップ", near: "キャンセル");
        Until(() => play.Find<StageSkipRewardView>() is not null);
        // The rewards of a skip take several taps, so the tapping goes on until their view is
        // gone.
        while (play.Find<StageSkipRewardView>() is not null)
        {
            play.Host.Tap(new Vector2(0, -320));
            play.Host.Run(0.5);
        }
        play.Settle();
        var detail = (QuestStageDetailRepository)RepositoryClient.Get(ApiName.StoryEventStageDetail)!;
        // Of the five tickets one is spent. The second number is read from the client's stored
        // answer, which must have been brought up to date along with the server.
        Assert.Equal((4, 4), (Held(Ticket), detail.result.cost_item_data.have_count));
    }

    [Fact]
    public void The_special_boss_meets_the_next_battle_as_the_last_has_left_it()
    {
        Clear(101, 102, 301);
        play.Arrange(call => call.Grant(Reward.Item(Ticket, 2)));
        play.Host.FrameTime = 1.0 / 20;
        Store.SetBattleSpeed(3);
        Store.SetBattleAuto(true);
        OpenTop();
        play.Tap("ボス");
        PlayOut(Begin());
        HurryTo("次へ");
        Until(() => play.Screen == Presenter.Quest);
        play.Settle();
        float left = play.Find("bossHpGauge")!.Get<Slider>()!.Value;
        // The boss must be wounded but alive, or the comparison with the next battle would prove
        // nothing.
        Assert.InRange(left, 0.01, 0.99);
        // The special boss is taken from the last wave. The cast to double keeps the division of
        // the two hit points from being cut to an integer.
        var wave = Begin().Main.Fight.SetUp.wave_list[^1];
        Assert.Equal(left, (double)wave.enemy_team_hp / wave.max_enemy_team_hp, precision: 3);

        BattleStage Begin()
        {
            play.Tap("SPECIAL");
            play.Tap("Start");
            Until(() => play.Find<BattleStage>() is { IsFighting: true });
            return play.Find<BattleStage>()!;
        }
    }

    [Fact]
    public void A_locked_stage_tells_why_and_a_boss_without_a_ticket_does_not_start()
    {
        Clear(101, 102);
        play.Arrange(call => call.Pay(Reward.Item(Ticket, call.Describe(Reward.Item(Ticket, 1)).Held)));
        OpenTop();
        play.Tap("ステージ 4");
        // Stage 4 is locked because 103 has not been cleared. The client must know this by itself,
        // without asking the server for the details.
        Assert.DoesNotContain(ApiName.StoryEventStageDetail, calls);
        play.Host.Run(3);
        play.Tap("ボス");
        play.Tap("ボス 1");
        play.Tap("Start");
        play.WaitFor($"「{ItemTable.Get(Ticket).Name}」が足りません\nノーマルとハードのステージで手に入ります");
    }

    [Fact]
    public void A_mission_raises_the_counts_on_the_top()
    {
        Clear(101, 102, 103);
        OpenTop();
        int coins = Held(Coin);
        play.Tap("missionBtn");
        play.Tap("一括受取");
        Assert.True(Held(Coin) > coins);
        play.ClosePopups();
        // Just the labels inside the top view are collected, so a count in some popup cannot
        // satisfy the checks.
        string[] shown = [.. play.Find<QuestStoryEventTopView>()!.Object.GetAllInChildren<VEMTextLabel>().Select(label => label.Text)];
        Assert.Contains($"{Held(Coin)}", shown);
        Assert.Contains($"{Held(Ticket)}", shown);
    }

    [Fact]
    public void A_new_episode_is_announced_once_and_leads_to_the_story()
    {
        play.OpenEvent(Moon);
        ReadGuide();
        // The stages are cleared after the first visit, so the episode they release is news on the
        // second one.
        Clear(101, 102, 103);
        play.OpenEvent(Moon);
        play.Tap(StoryTable.Find(Moon)!.Episodes[1].Title);
        Until(() => play.Screen == Presenter.Story);
        play.Settle();
        play.Back();
        play.WaitFor("exchangeBtn");
        // No popup may be left or opened again after the return, since the episode has been
        // announced already.
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Fact]
    public void The_last_normal_stage_opens_another_story_and_the_hard_tab()
    {
        Clear(101, 102, 103, 104, 105, 106);
        OpenTop();
        play.Tap("eventView", near: "閉じる");
        Until(() => play.Screen == Presenter.Story);
        // The episode is found by the stage that releases it. Single also fails the test if the
        // table has none or several for stage 106.
        play.WaitFor(EpisodeTable.All.Single(episode => episode.EventStage == Moon * 1000 + 106).Title);
        play.Back();
        play.Tap("ハード");
        play.WaitFor(NameOf(201));
    }

    static IEnumerable<Mission> Missions => MissionTable.All.Where(list => list.Quest == Moon).SelectMany(list => list.Missions);

    [Fact]
    public void The_missions_open_again_after_a_character_but_not_after_a_link()
    {
        Mission last = Missions.Last(mission => mission.Deed == DeedKind.StageCleared);
        // The reward is replaced before the popup is opened, so the icon of this mission leads to
        // a character's details. The mission table is static, so the swap is tied to the length of
        // the test.
        using var guest = new Swap<Reward>(last.Rewards, 0, Reward.Character(Yoru));
        OpenTop();
        play.Tap("missionBtn");
        play.Tap("期間限定");
        ListView missions = play.Find<PopupEventMissionView>()!.Object.GetInChildren<ListView>()!;
        // Zero scrolls to the end of the list, where the last mission has its row.
        missions.SetVerticleNormalizedPosition(0);
        play.Host.Run(0.5);
        // The label with the mission's name leads to its row through the parent, and the icons are
        // found among the row's children.
        SceneObject mission = play.Find(last.Name)!.Parent!;
        play.Host.Tap(mission.Children.First(part => part is { Name: "icons", IsActive: true }));
        Until(() => play.Find<DetailView>() is not null);
        play.Settle();
        // After the details the mission popup must come back by itself, while after the link to
        // the shop further down it must stay closed.
        play.Back();
        play.Tap("期間限定");
        play.Find<PopupEventMissionView>()!.Object.GetInChildren<ListView>()!.SetVerticleNormalizedPosition(0.6f);
        play.Host.Run(0.5);
        play.Tap("挑戦", near: Missions.First(mission => mission.Deed == DeedKind.ProductBought).Name);
        Until(() => play.Screen == Presenter.Shop);
        play.Settle();
        play.Back();
        play.WaitFor("exchangeBtn");
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Fact]
    public void An_ended_event_keeps_its_exchange_and_refuses_a_sortie()
    {
        GoToDay(isRunning: false);
        OpenTop();
        Assert.True(play.Sees("イベントは終了しました"));
        // None of these may be visible once the run is over, whereas the stages can still be
        // tapped and answer with a refusal.
        Assert.DoesNotContain(["gachaBtn", "storyBtn", "effectCharaBtn", "ハード"], play.Sees);
        play.Tap("ステージ 1");
        play.Tap("閉じる");
        play.WaitFor("exchangeBtn");
    }

    [Fact]
    public void Only_items_count_as_an_events_items()
    {
        var coins = new EventItemData(Coin, "", haveCount: 1);
        coins.Receive([Given(RewardType.Equip), Given(RewardType.Item)]);
        // Both rewards carry the coin's id, but the equipment is ignored: 1 + 10 gives 11, not 21.
        Assert.Equal(11, coins.HaveCount);

        static RewardItemEntity Given(RewardType type) =>
            new()
            {
                reward_type = (int)type,
                reward_id = Coin,
                reward_count = 10,
            };
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_top()
    {
        Clear(101, 102);
        OpenTop();
        // The proof enters the event again and opens the bonus popup, so it does not depend on
        // where the taps have ended.
        new Walk(play, Presenter.Quest) { Elements = () => QuestEventType.StoryEvent.WayInto(Moon) }.Take(taps: 300, proof: () =>
        {
            play.OpenEvent(Moon);
            play.Tap("effectCharaBtn");
            play.WaitFor("Orvane");
            play.Back();
        });
    }
}
