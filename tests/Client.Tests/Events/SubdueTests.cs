/*
 * Tests subdue events, a ladder of bosses with reward tracks, boosts and a separate damage
 * challenge. Enter moves the clock into the next run, writes the beaten bosses, treats earlier
 * announcements and rewards as old, and then lets a test alter that state through a callback
 * before the screen opens. Whatever the callback changes is therefore news or a special condition
 * for the screen. The tests move on with Press and the inherited FightAndReturn, and mostly read
 * the boss level and the texts shown.
 */
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the subdue events. They begin on the first day of a run, unless a test chooses another day.</summary>
public sealed class SubdueTests : SortieSceneTestBase
{
    const int Starfall = 300001;
    const int Harvest = 300002;
    const int Ticket = 26301;

    /// <summary>
    /// With the guides marked as seen, no guide popup covers the buttons that the tests press.
    /// </summary>
    public SubdueTests()
    {
        foreach (SubTutorialSceneType guide in Enum.GetValues<SubTutorialSceneType>())
            GameManager.Instance.SetSubTutorialFlgs(guide, true);
    }

    /// <summary>
    /// The number of the boss on display, read as text from its label.
    /// </summary>
    string Level => play.Find("bossLv")!.Get<VEMTextLabel>()!.Text;

    static RewardTrack.Step[] Steps => EventTable.Get(Starfall).Tracks[0].Steps;

    /// <summary>Replaces the first reward that consists of character pieces by a whole character.</summary>
    static Swap<RewardTrack.Step> Invite(RewardTrack.Step[] steps, int friend, out int place)
    {
        // FindIndex returns -1 if no step gives pieces, and the next line would then throw. The
        // changed step is a copy made by "with", so its required count stays the same.
        place = Array.FindIndex(steps, step => CharacterTable.OfPiece(step.Reward.Id) is not null);
        return new(steps, place, steps[place] with { Reward = Reward.Character(friend) });
    }

    /// <summary>
    /// The ticket price of one fight against the first boss, also used as the unit for the price of
    /// boosts.
    /// </summary>
    static Reward FirstPrice => EventTable.Get(Starfall).StageAt(1).Cost!;

    /// <param name="beaten">
    /// The number of bosses that were already defeated. The player has already received the rewards for these bosses.
    /// </param>
    void Enter(int quest, int beaten, Action<EventVisit>? more = null, int day = 0)
    {
        DateTime start = play.Arrange(call => call.RunOf(EventTable.Get(quest).Period).Next().FirstMinute);
        // Noon of the chosen day is taken, where day 0 is the first day of the run.
        play.Time.Advance(start.AddDays(day).AddHours(12) - play.Arrange(call => call.Now));
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(quest);
            foreach (EventStage stage in visit.Event.Stages.Take(beaten))
                visit.Progress.Stages.Results[stage.Id] = new(Rank: 1);
            visit.Progress.Count = beaten;
            // The count has to be set before this call and before the steps are given below, so
            // that the rewards for the beaten bosses are old when the event opens.
            visit.Know().Top<SubdueEventTopEntity>();
            // Marks the unlocking of the damage challenge as told, so its popup does not appear
            // unless a test removes the mark.
            visit.Progress.TakeFirst("damage challenge");
            foreach (RewardTrack track in visit.Event.Tracks)
                visit.GiveSteps(track);
            // Runs last so that a test can undo parts of the preparation, such as steps already
            // given.
            more?.Invoke(visit);
        });
        play.OpenEvent(quest);
    }

    void Press(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            // The second after each tap gives the screen time to change before the next button is
            // looked for.
            play.Tap(button);
            play.Host.Run(1);
        }
    }

    [Fact]
    public void A_half_beaten_boss_is_shown_first_and_left_only_after_a_question()
    {
        // Boss 2 is already beaten but has been wounded again, so it is shown before the newest
        // one, which is boss 3.
        Enter(Starfall, beaten: 2, visit => visit.Progress.Wounds.Damage[Starfall * 1000 + 2] = 500);
        Assert.Equal("2", Level);
        Press("newestBtn", "challengeBtn", "いいえ");
        // Refusing the question leaves boss 3 on display, and there is no arrow to the right
        // because nothing beyond it is open.
        Assert.Equal(("3", false), (Level, play.Sees("RightArrow")));
        Press("LeftArrow", "LeftArrow", "challengeBtn", "はい");
        play.WaitFor("Start");
        play.Back();
        Assert.Equal("1", Level);
    }

    [Fact]
    public void A_lost_battle_leaves_its_wounds_on_the_gauge()
    {
        Enter(Starfall, beaten: 9);
        Press("tapBossPanel", "challengeBtn");
        FightAndReturn();
        play.WaitFor("挑戦中");
        Assert.Equal("10", Level);
        // Single also checks that the ladder has just one gauge.
        Assert.True(play.Find<SubdueLadderView>()!.Object.GetAllInChildren<Slider>().Single().Value > 0);
    }

    /// <summary>The button for the way back appears under the second click.</summary>
    [Theory]
    [InlineData(0.18)]
    [InlineData(0.3)]
    public void A_double_click_switches_to_the_damage_challenge_and_not_back(double pause)
    {
        Enter(Starfall, beaten: 5);
        Vector2 place = StageSearch.MiddleOf(play.Find("damageChallengeStageBtn")!);
        // Both clicks hit the same place, the second one 0.18 or 0.3 seconds after the first, at
        // frames of a sixtieth of a second.
        play.Host.Click([1.0 / 60], (place, 0), (place, pause));
        play.Settle();
        Assert.True(play.Sees("normalStageBtn"));
    }

    /// <summary>The buttons that lead to the next fight lie where she taps through the result.</summary>
    [Fact]
    public void Steady_taps_through_a_result_start_no_other_fight()
    {
        Enter(Starfall, beaten: 1);
        Press("challengeBtn");
        // The place is measured now because the button is gone during the battle and its result.
        Vector2 place = StageSearch.MiddleOf(play.Find("Start")!);
        GameManager.Instance.SaveManager.SetBattleSpeed(3);
        GameManager.Instance.SaveManager.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 20;
        play.Tap("Start");
        Assert.True(play.Host.RunUntil(() => play.Sees("VICTORY"), 3600), play.Describe());
        // Tickets are counted after the victory, so the price of this battle is already paid and
        // any further loss would mean another fight.
        int tickets = play.Held(Ticket);
        // Eighty taps with 0.3 seconds between them cover about 24 seconds, enough to go through
        // the result and on to the screen behind it.
        for (int taps = 0; taps < 80; taps++)
        {
            play.Host.Tap(place);
            play.Host.Run(0.3);
        }
        Assert.Equal((Presenter.Quest, tickets), (play.Screen, play.Held(Ticket)));
    }

    [Fact]
    public void A_boosted_win_brings_its_reward_and_breaks_the_lock_once()
    {
        Enter(Starfall, beaten: 2, visit =>
        {
            // Without this mark the unlocking is news again and can be announced after the win.
            visit.Progress.Told.Remove("damage challenge");
            // One short of the second step, so a single win brings exactly this reward.
            visit.Progress.Count = Steps[1].Need - 1;
        });
        Press("damageChallengeStageBtn");
        play.WaitFor($"「{EventTable.Get(Starfall).StageAt(3).Name}」クリアで解放");
        int tickets = play.Held(Ticket);
        Press("challengeBtn", "Boost", "ダメージ4倍", "閉じる");
        FightAndReturn();
        play.WaitFor("討伐報酬獲得");
        play.Back();
        play.WaitFor("新しいエピソードが解放されました！");
        play.Back();
        play.WaitFor("ダメージチャレンジが解放されました");
        // The popups came in the order reward, episode, unlocking. Fourfold damage costs three
        // times the ordinary price, and the next boss is now number 4.
        Assert.Equal(("4", tickets - 3 * FirstPrice.Count), (Level, play.Held(Ticket)));
    }

    [Fact]
    public void A_boost_that_cannot_be_paid_stops_the_start_but_not_the_skip()
    {
        // The player keeps the price of exactly one fight, which is too little for the doubled
        // one. The skip ignores the boost and is still offered.
        Enter(Starfall, beaten: 1, visit => visit.Call.Pay(Reward.Item(Ticket, visit.Call.Held(Ticket) - FirstPrice.Count)));
        Press("LeftArrow", "challengeBtn", "Boost", "ダメージ2倍", "閉じる", "Start");
        play.WaitFor($"ボスチケットが足りません\nこのブーストには「{ItemTable.Get(Ticket).Name}」が{2 * FirstPrice.Count}枚いります");
        Press("Skip");
        Assert.Contains(play.Texts, text => text.StartsWith("チケットを消費して"));
    }

    [Fact]
    public void Tickets_from_a_mission_reach_every_stage()
    {
        Enter(Starfall, beaten: 1, visit =>
        {
            // All tickets are spent, and the reported deed completes a mission that gives new
            // ones.
            visit.Call.Pay(Reward.Item(Ticket, visit.Call.Held(Ticket)));
            visit.Call.Did(DeedKind.StageCleared, Starfall * 1000 + 1);
        });
        Press("challengeBtn");
        play.WaitFor($"「{ItemTable.Get(Ticket).Name}」が足りません\n開催中は毎日とどきます");
        Press("missionBtn", "一括受取");
        play.Back();
        play.Back();
        // Another boss than the one shown when the tickets arrived is started, so its stored count
        // must have been updated too.
        Press("LeftArrow", "challengeBtn", "Start");
        Assert.Equal(Starfall * 1000 + 1, Battle.StageID);
    }

    [Fact]
    public void The_damage_challenge_explains_itself_and_comes_back_with_its_record()
    {
        Enter(Harvest, beaten: 3);
        Press("damageChallengeStageBtn");
        // Closes the explanation that appears on the first switch to the damage challenge.
        play.Back();
        Press("damageChallengeBtn");
        Assert.False(play.Sees("Boost"));
        FightAndReturn();
        // The record is read from the server after the fight and must appear with separators for
        // thousands.
        play.WaitFor($"{play.Arrange(call => call.VisitEvent(Harvest).Progress.BestDamage.Values.Single()):#,0}");
        Press("CountInformation");
        Assert.NotNull(play.Find<PopupEnchantQuestRewardListItemView>());
        play.Back();
        Press("normalStageBtn", "exchangeBtn");
        play.Back();
        Assert.Equal("4", Level);
    }

    [Fact]
    public void A_companion_who_has_become_pieces_is_announced_as_such_also_after_a_look_at_another()
    {
        RewardTrack[] tracks = EventTable.Get(Harvest).Tracks;
        int[] places = new int[2];
        using var first = Invite(tracks[0].Steps, Chitose, out places[0]);
        using var second = Invite(tracks[1].Steps, Minato, out places[1]);
        Reward[] friends = [Reward.Character(Chitose), Reward.Character(Minato)];
        string[] names = [];
        Enter(Harvest, beaten: 1, visit =>
        {
            Call call = visit.Call;
            // The first grant makes the player own the character, so the second one yields pieces.
            // Its row tells which pieces, and their name is what the popup should show.
            call.Grant(friends[0]);
            Reward pieces = call.Grant(friends[0]).Rows[0].Instead!;
            names = [.. new[] { friends[0], pieces, friends[1] }.Select(reward => $"{call.Describe(reward).Name}×{reward.Count}")];
            // Each track counts as given up to just before the swapped step, so this step is the
            // next to be handed out.
            foreach (var (track, place) in tracks.Zip(places))
                visit.Progress.StepsGiven[track.Type] = place;
            // The count is exactly what the second track's swapped step needs.
            visit.Progress.Count = tracks[1].Steps[places[1]].Need;
        });
        play.WatchEntrance();
        AssertAnnounced();
        // Opens the details of the second companion, after which the popup must return with the
        // same contents.
        play.Tap(names[2]);
        play.Host.Run(1);
        play.Back();
        play.WaitFor("討伐報酬獲得");
        AssertAnnounced();

        // Exactly the last two names may be visible: the pieces and the second companion. The
        // first name, the whole character, must be missing.
        void AssertAnnounced() => Assert.Equal(names[1..], names.Where(name => play.Sees(name)));
    }

    [Fact]
    public void New_rewards_and_then_episodes_are_shown_after_a_look_at_their_character()
    {
        using var guest = Invite(Steps, Shion, out int friend);
        Episode[] story = StoryTable.Find(Starfall)!.Episodes;
        Enter(Starfall, beaten: 1, visit =>
        {
            (visit.Progress.Count, visit.Progress.StepsGiven[1]) = (Steps[friend].Need, friend);
            var book = visit.Call.Player.Get<StoryBook>();
            // The first episode is read and the second is released but unread, so only the second
            // is announced.
            book.Read.Add(story[0].Id);
            book.Released.Add(story[1].Id);
        });
        play.WatchEntrance();
        Press("prizeIcon");
        play.Back();
        // The rewards come back after the character's details, and the episode follows only when
        // they are closed.
        play.WaitFor("討伐報酬獲得");
        play.Back();
        play.WaitFor(story[1].Title);
        play.Back();
        Press("exchangeBtn");
        play.Back();
        Assert.True(play.Sees("challengeBtn"));
    }

    [Fact]
    public void New_rewards_are_shown_over_the_damage_challenge_too()
    {
        SaveManager saved = GameManager.Instance.SaveManager;
        // Both values must be saved before the event opens. The first makes it start in the damage
        // challenge, and the second keeps the explanation from covering it.
        saved.SetValue(SaveManager.Key.IsSelectSubdueDamageChallenge, 1);
        saved.SetValue(SaveManager.Key.SubdueSubTutorialEventId, EventTable.Get(Harvest).Look);
        // Resetting the given steps of track 1 turns the rewards reached with three wins into new
        // ones.
        Enter(Harvest, beaten: 3, visit => visit.Progress.StepsGiven[1] = 0);
        play.WaitFor("討伐報酬獲得");
        play.Back();
        Assert.True(play.Sees("damageChallengeBtn"));
    }

    [Theory]
    [InlineData("exchangeBtn", Presenter.Shop)]
    [InlineData("storyBtn", Presenter.Story)]
    public void The_back_key_returns_to_the_top(string button, Presenter screen)
    {
        Enter(Harvest, beaten: 1);
        Press(button);
        Assert.Equal(screen, play.Screen);
        play.Back();
        play.WaitFor("challengeBtn");
    }

    [Fact]
    public void An_ended_event_keeps_its_rewards_and_story_but_no_battle()
    {
        // Day 11 lies after the end of the run but the event can still be opened.
        Enter(Harvest, beaten: 3, day: 11);
        Assert.Equal((false, false, true), (CanPress("challengeBtn"), play.Sees("gachaBtn"), play.Sees("storyBtn")));
        Assert.True(play.Sees("終了しました"), play.Describe());
        Press("AllCountInformation");
        play.WaitFor("全ユーザー総討伐報酬一覧");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_top()
    {
        Enter(Harvest, beaten: 4);
        // The proof opens the event again and looks into the list of shared rewards, so a screen
        // left dead by the taps would fail it.
        new Walk(play, Presenter.Quest) { Elements = () => QuestEventType.SubdueEvent.WayInto(Harvest) }.Take(taps: 300, proof: () =>
        {
            play.OpenEvent(Harvest);
            play.Tap("AllCountInformation");
            play.WaitFor("全ユーザー総討伐報酬一覧");
            play.Back();
        });
    }
}
