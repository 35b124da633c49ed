/*
 * Plays a world raid from the event's top through the map of bosses to the sortie, and also covers
 * tickets, missions and the lending of characters. The constructor moves the clock to the first
 * minute of the next run, so the days that a test adds count from there. Press, Touch and the
 * helpers built on them act on the screen and let the host run before the next step. Results are
 * checked on the screen, in the client's last answers, as with Map, and in the server's state
 * through play.Arrange.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class WorldRaidTests : SortieSceneTestBase
{
    const int Raid = 810001;
    const int Ticket = 26810;
    const int Medal = 26811;
    const int Feather = 26812;

    public WorldRaidTests()
    {
        play.Time.Advance(play.Arrange(call => call.VisitEvent(Raid).Run.Next().FirstMinute - call.Now.DateTime));
        play.Arrange(call => call.VisitEvent(Raid).Know().Top<WorldRaidEventTopEntity>());
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.WorldRaidEvent2, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.RentalCharaList, true);
    }

    /// <summary>
    /// Reads the answer that the client holds at this moment, so it can be used only after the map
    /// has been requested. A value needed for a later comparison has to be copied out first.
    /// </summary>
    static WorldRaidEventSelectBossEntity Map =>
        ((WorldRaidEventSelectBossRepository)RepositoryClient.Get(ApiName.WorldRaidEventSelectBoss)!).result;

    int Held(int item) => play.Held(item);

    /// <summary>The number of tickets that the player receives on each day of the event.</summary>
    static int DailyTickets => EventTable.Get(Raid).TopUp.Single().Count;

    /// <summary>
    /// Waits for each button before tapping it, so one call can lead through several screens or
    /// popups, such as "初級", "Skip", "最大". The short run after each tap lets the screen react.
    /// </summary>
    void Press(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            play.WaitFor(button);
            play.Tap(button);
            play.Host.Run(1);
        }
    }

    /// <summary>
    /// Taps the middle of an object, for things that are found by their view and not by a text.
    /// Unlike Press it also settles the screen.
    /// </summary>
    void Touch(SceneObject thing)
    {
        play.Host.Tap(StageSearch.MiddleOf(thing));
        play.Host.Run(1);
        play.Settle();
    }

    /// <summary>
    /// Needs the open map. Single fails the test if the boss is missing or shown twice.
    /// </summary>
    SceneObject BossItem(int id) =>
        play.Find<QuestWorldRaidEventBossSelectView>()!
            .Object.GetAllInChildren<WorldRaidEventSelectBossItemView>()
            .Single(item => item.Boss.Id == id)
            .Object;

    void TapBoss(int id) => Touch(BossItem(id));

    /// <summary>
    /// Needs the open lending popup. Places count from 0, in the order in which the popup's
    /// children are found.
    /// </summary>
    void TapPlace(int place) =>
        Touch(
            play.Find<PopupWorldRaidEventRentalRegisterView>()!
                .Object.GetAllInChildren<PopupWorldRaidEventRentalRegisterItemView>()
                .ElementAt(place)
                .Object
        );

    void OpenMap()
    {
        play.OpenEvent(Raid);
        Press("startBtn");
    }

    /// <summary>
    /// Halves go to the even neighbour: 12.5 becomes 12 and 37.5 becomes 38. The ends are held
    /// back: 1 of 1,000,000 still shows 1, and 999,999 of 1,000,000 shows 99. The row with
    /// 3,000,000,000 needs long, as it doesn't fit into an int.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 0)]
    [InlineData(1, 1_000_000, 1)]
    [InlineData(125, 1000, 12)]
    [InlineData(375, 1000, 38)]
    [InlineData(3_000_000_000, 4_000_000_000, 75)]
    [InlineData(999_999, 1_000_000, 99)]
    [InlineData(1000, 1000, 100)]
    public void A_living_boss_never_shows_0_and_a_hurt_one_never_100(long hp, long most, int percent) =>
        Assert.Equal(percent, new WorldRaidHp(hp, most).Percent);

    [Fact]
    public void The_map_shows_banners_of_missions()
    {
        const string Mission = "嵐を止めよう";
        OpenMap();
        MissionNoticeManager banners = GameManager.Instance.MissionNoticeManager;
        // The progress is handed straight to the client's manager, so no mission has to advance on
        // the server.
        banners.InjectData([new() { title = Mission, max_progress = 3 }]);
        banners.Show();
        play.WaitFor(Mission);
    }

    /// <summary>
    /// Opens the first boss's first stage with a team whose last member is borrowed. The player doesn't own this character.
    /// </summary>
    UnitEntity BorrowGuest()
    {
        TapBoss(1);
        Press("初級", "陽ノ瀬 あかり");
        // The last slot is the one that will hold the guest; other tests rely on this place.
        Touch(play.Find<TeamAssignedView>()!.Object.GetAllInChildren<TeamSlotView>().Last().Object);
        Press("レンタルOrvane");
        var offers = ((TeamUnitListRepository)RepositoryClient.Get(ApiName.EventQuestCharaList)!).result;
        // Takes the first offered character whose unit_id is not among the player's own. Otherwise
        // a search for the guest's name could not tell the borrowed character from an own one.
        UnitEntity guest = offers.rental_unit_list.unit_list.First(unit => offers.unit_list.All(own => own.unit_id != unit.unit_id));
        Press(guest.character_name, "決定");
        return guest;
    }

    /// <summary>
    /// Releasing the stage spends one ticket, which the tests count on when they compare the number
    /// left.
    /// </summary>
    UnitEntity ReleaseWithGuest()
    {
        UnitEntity guest = BorrowGuest();
        Press("CampRelese", "解放する");
        return guest;
    }

    [Fact]
    public void The_list_for_the_place_of_a_borrowed_member_begins_with_an_own_one()
    {
        OpenMap();
        Press(BorrowGuest().character_name);
        TeamListView page = play.Find<TeamListView>()!;
        // The guest sits in the last place but can't be chosen from the own characters. The
        // selected row must therefore belong to the last slot that is still active. Single also
        // demands that exactly one row is selected.
        Assert.Equal(
            page.assigneds.Object.GetAllInChildren<AssigndUnitItemView>().Last(slot => slot.Object.IsActive).CharaId,
            page.list.CurrentList.GetItemViews().OfType<UnitListItemView>().Single(row => row.Shown?.IsSelect == true).CharaId
        );
    }

    [Fact]
    public void After_a_defeat_only_the_own_members_are_strengthened()
    {
        OpenMap();
        UnitEntity guest = ReleaseWithGuest();
        LoseAndPress("強化する");
        Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.Chara, seconds: 60), play.Describe());
        play.ClosePopups();
        // Looks at five characters in a row, because a guest who is merely further along would not
        // be noticed on the first page.
        for (int turns = 0; turns < 5; turns++)
        {
            Assert.DoesNotContain(guest.character_name, play.Texts);
            play.Tap("RightArrow");
        }
        Assert.Equal(Presenter.Chara, play.Screen);
    }

    [Fact]
    public void A_stage_is_released_won_with_a_borrowed_character_and_then_skipped()
    {
        OpenMap();
        // Kept now, because Map will give the new answer after the fight.
        long whole = Map.enemy_list[0].hp;
        // Taps directly, since Touch would let the screen settle and the brief answer to the tap
        // could be gone before it is counted.
        play.Host.Tap(BossItem(3));
        // The text is shown twice: on the clouds that hide the boss, and as the answer to the tap.
        Assert.True(play.Host.RunUntil(() => play.Texts.Count(text => text == "2日目に出現") == 2, seconds: 2), play.Describe());
        UnitEntity guest = ReleaseWithGuest();
        // Once the stage is released, it can be neither released again nor skipped.
        Assert.False(play.Sees("Skip") || play.Sees("CampRelese"));
        Assert.Contains(guest.character_name, play.Texts);
        FightAndReturn();
        Assert.True(Map.enemy_list[0].hp < whole && Held(Medal) > 0, play.Describe());
        Assert.Contains($"{DailyTickets - 1}/{DailyTickets}", play.Texts);

        TapBoss(1);
        // The largest number of skips uses up all remaining tickets, so none are held further
        // down.
        Press("初級", "Skip", "最大");
        play.Tap("スキップ", near: "キャンセル");
        // The first four taps are made in any case, because the reward view may not have appeared
        // yet. After that the loop goes on while the view exists, with 100 taps as the limit.
        for (int taps = 0; taps < 100 && (taps < 4 || play.Find<StageSkipRewardView>() is not null); taps++)
        {
            play.Host.Tap(new Vector2(0, -320));
            play.Host.Run(0.5);
        }
        play.Settle();
        Assert.Equal(0, Held(Ticket));
        // Without a ticket, the release is answered by a notice that names the missing item.
        Press("CampRelese");
        play.WaitFor($"「{ItemTable.Get(Ticket).Name}」が足りません\n開催中は毎日とどきます");
    }

    [Fact]
    public void Another_stage_asks_to_give_up_the_released_one()
    {
        OpenMap();
        TapBoss(1);
        Press("中級", "CampRelese", "解放する");
        play.Back();
        play.WaitFor("解放中");
        TapBoss(2);
        Press("初級");
        Assert.Contains($"現在解放中のボスをリタイアしますか？\n消費した【{ItemTable.Get(Ticket).Name}】は返却されません", play.Texts);
        Press(TextManager.GetText(TextType.YES), "初級");
        // Giving up returns no ticket, and the new stage is not released yet, so exactly one has
        // been spent.
        Assert.True(play.Sees("CampRelese") && Held(Ticket) == DailyTickets - 1);
    }

    [Fact]
    public void A_late_player_sees_every_step_and_can_then_fight_the_last_boss()
    {
        play.Time.Advance(TimeSpan.FromDays(6.5));
        OpenMap();
        // Two reward popups come one after the other, and both belong to lap 1. The map may show
        // lap 2 only after the second is closed.
        foreach (int status in (int[])[1, 3])
        {
            play.WaitFor("ボスの討伐報酬を受け取りました！");
            play.Host.Run(1);
            Assert.Equal((1, status), (Map.lap_count, Map.lap_status));
            Press("閉じる");
        }
        play.WaitFor("2周目");
        TapBoss(4);
        Press("初級");
        // The last boss can be fought at once: there is no release and no skip.
        Assert.True(CanPress("Start") && !play.Sees("CampRelese") && !play.Sees("Skip"));
    }

    [Fact]
    public void Tickets_come_from_missions_and_from_the_exchange_of_both_screens()
    {
        play.Arrange(call =>
        {
            call.Grant(Reward.Item(Medal, 20));
            // Recording this deed completes a mission, so that there is something to receive at
            // the end.
            call.Did(DeedKind.CharacterLent, Raid);
        });
        play.OpenEvent(Raid);
        Exchange();
        // The first number is what the player holds and may exceed the daily number: with 3
        // tickets a day, the two exchanges would show 4/3 and 5/3.
        play.WaitFor($"{DailyTickets + 1}/{DailyTickets}");
        Press("startBtn");
        Exchange();
        play.WaitFor($"{DailyTickets + 2}/{DailyTickets}");
        play.Back();
        Press("missionBtn", "期間限定", "受け取り");
        Assert.True(Held(Ticket) > DailyTickets + 2);
        play.WaitFor($"{Held(Ticket)}/{DailyTickets}");

        void Exchange()
        {
            Press("ticketRecovery", "使う", "infoBtn");
            Assert.Contains("チケット交換単価一覧", play.Texts);
            // The first step back closes the price list, the second the exchange. The popup with
            // "使う" is then on top again.
            play.Back();
            play.Back();
            Press("使う", TextManager.GetText(TextType.EXCHANGE_EXCUTE), "閉じる");
        }
    }

    [Fact]
    public void An_exchange_that_midnight_refuses_is_followed_by_the_new_days_tickets()
    {
        play.Arrange(call =>
        {
            call.VisitEvent(Raid);
            // Takes away every ticket, so the full number at the end can come only from the new
            // day. An exchange that had succeeded would make it one more.
            call.Pay(Reward.Item(Ticket, call.Held(Ticket)));
            call.Grant(Reward.Item(Medal, 20));
        });
        play.OpenEvent(Raid);
        Press("ticketRecovery", "使う");
        // Midnight passes while the exchange is open, so the client confirms an offer of the day
        // before.
        play.Time.Advance(TimeSpan.FromDays(1));
        Press(TextManager.GetText(TextType.EXCHANGE_EXCUTE));
        play.ClosePopups();
        play.WaitFor($"{DailyTickets}/{DailyTickets}");
    }

    [Fact]
    public void A_character_among_a_missions_rewards_closes_the_missions_with_a_notice()
    {
        play.OpenEvent(Raid);
        // Opening the missions once gives the client a real answer, which is then altered and sent
        // back.
        Press("missionBtn", "閉じる");
        var list = (EventQuestMissionListRepository)RepositoryClient.Get(ApiName.WorldRaidMissionList)!;
        foreach (RewardItemEntity reward in list.result.mission_tab_list[0].mission_list.SelectMany(mission => mission.reward_list))
        {
            reward.reward_type = (int)RewardType.Chara;
            reward.reward_id = Jin;
            reward.reward_illust_id = "1006001";
        }
        // Joins two JSON objects by cutting the closing brace of the first and the opening brace
        // of the second: {"a":1} and {"b":2} become {"a":1,"b":2}.
        string body = $"{WireJson.Write(RepositoryClient.Envelope!)[..^1]},{WireJson.Write(list)[1..]}";
        play.Server.Interfere = name => name == ApiName.WorldRaidMissionList ? new Interference { Body = body } : null;
        Press("missionBtn");
        Touch(play.Find<MissionListItemView>()!.Object.GetAllInChildren<CommonIconView>().First().Object);
        Assert.True(play.Texts.Contains("現在、開発中です"), play.Describe());
        Press("閉じる");
        // Closing the notice must take the missions' popup with it, and the top below must still
        // answer.
        Assert.Null(play.Find<PopupEventMissionView>());
        Press("startBtn");
        play.WaitFor("1周目");
    }

    [Fact]
    public void Lent_characters_are_collected_from_replaced_and_taken_back()
    {
        play.OpenEvent(Raid);
        Press("rentalBtn");
        TapPlace(0);
        Press("陽ノ瀬 あかり", "決定");
        TapPlace(1);
        Press("汐森 るり", "決定");
        play.Back();
        // 49 hours are 2 days and 1 hour, the time that both places should show.
        play.Time.Advance(TimeSpan.FromHours(49));
        Press("rentalBtn");
        Assert.Equal(2, play.Texts.Count(text => text == "2日1時間"));
        Press("受け取る", "閉じる");
        int first = Held(Feather);
        Assert.True(first > 0 && play.Sees("0日0時間"));

        // Only one of the two loans has been collected and begins again at 0. This finds the other
        // by its full days. Its index in the book serves as its place in the popup; if none were
        // found, -1 would fail in ElementAt.
        TapPlace(
            play.Arrange(call =>
                call.Player.Get<WorldRaidBook>().Runs[Raid].Value.Loans.FindIndex(loan => (call.Now - loan.Since).Days > 0)
            )
        );
        Press("鳴瀬 こはく", "決定");
        play.WaitFor("経過時間：2日1時間");
        Press("閉じる");
        TapPlace(0);
        Press("はずす");
        play.WaitFor("空き枠");
        // The further feathers come from replacing or taking back a character, not from the button
        // that collects.
        Assert.True(Held(Feather) > first);
    }

    [Fact]
    public void The_suggestions_for_lending_leave_new_characters_new()
    {
        play.Arrange(call => call.Player.Get<CharacterBook>().Characters[0].IsNew = true);
        play.OpenEvent(Raid);
        Press("rentalBtn");
        Assert.Contains(play.Texts, text => text.StartsWith("おすすめ："));
        // Working out the suggestions reads the player's characters, but must not count as having
        // looked at them.
        Assert.True(play.Arrange(call => call.Player.Get<CharacterBook>().Characters[0].IsNew));
    }

    /// <summary>
    /// Each row pairs a request with the button that sends it. After the refusal is closed, the
    /// missions button shows that the top isn't blocked.
    /// </summary>
    [Theory]
    [InlineData(ApiName.WorldRaidEventSelectBoss, "startBtn")]
    [InlineData(ApiName.RentalUnitList, "rentalBtn")]
    [InlineData(ApiName.WorldRaidTicketRecoveryInfo, "ticketRecovery")]
    public void The_top_answers_after_a_refusal(ApiName refused, string button)
    {
        play.OpenEvent(Raid);
        Refuse(refused);
        Press(button, "閉じる", "missionBtn");
        play.WaitFor("期間限定");
    }

    [Fact]
    public void An_ended_raid_has_nothing_to_start()
    {
        play.Time.Advance(TimeSpan.FromDays(8));
        play.OpenEvent(Raid);
        Assert.False(play.Sees("ticketRecovery") || play.Sees("gachaBtn") || play.Sees("storyBtn"));
        // The map can still be opened after the end, but a boss leads to no stages.
        Press("startBtn");
        TapBoss(1);
        Assert.True(play.Sees("開催終了") && !play.Sees("初級"));
    }

    [Fact]
    public void Walk()
    {
        play.Time.Advance(TimeSpan.FromDays(4));
        // The usual way in leads to the event's top. This copy changes only the screen type, so
        // the walk is aimed at the map of bosses.
        var toMap = QuestEventType.WorldRaidEvent.WayInto(Raid)! with { QuestType = QuestSubPresenterType.WorldRaidEventBossSelect };
        new Walk(play, Presenter.Quest) { Elements = () => toMap }.Take(taps: 500, proof: () =>
        {
            play.GoTo(Presenter.Home);
            play.OpenEvent(Raid);
            Press("rentalBtn");
            play.WaitFor("Orvaneの貸し出し");
            play.Back();
            Press("startBtn");
        });
    }
}
