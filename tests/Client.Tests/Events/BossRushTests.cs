using VEM.Server;

namespace VEM.Tests;

public sealed class BossRushTests : SortieSceneTestBase
{
    const int Gates = 600001;
    const int Fair = 600002;
    const int Clock = 600003;

    public BossRushTests() => GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EventQuestSelect, true);

    /// <summary>
    /// Goes to the first day of the event's next run. The player has visited the event before, and has cleared these stages.
    /// </summary>
    void Prepare(int quest, params int[] cleared)
    {
        play.Time.Advance(play.Arrange(call => call.VisitEvent(quest).Run.Next().FirstMinute.AddHours(12) - call.Now.DateTime));
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(quest);
            foreach (int number in cleared)
                visit.Progress.Stages.Results[quest * 1000 + number] = new(StageRules.Values.TopRank, Score: 4321);
            visit.Know().Top<BossRushEventTopEntity>();
        });
    }

    static string NameOf(int quest, int stage) => EventTable.Get(quest).StageAt(stage).Name;

    void Press(string button)
    {
        play.Tap(button);
        play.Host.Run(1);
    }

    void ChooseFromList(int quest)
    {
        ListView list = play.Find<QuestEventListView>()!.Object.GetAllInChildren<ListView>().First();
        for (float position = 1; position >= 0 && !IsInTheMiddle(); position -= 0.02f)
        {
            list.SetVerticleNormalizedPosition(position);
            play.Host.Run(0.1);
        }
        Press($"Event{quest}");

        bool IsInTheMiddle() => play.Find($"Event{quest}") is { } row && Math.Abs(StageSearch.MiddleOf(row).Y) < 200;
    }

    [Fact]
    public void Locked_rows_and_tabs_stay_shut_and_the_next_event_has_its_own_tabs()
    {
        Prepare(Gates, 101);
        play.Arrange(call => call.VisitEvent(Fair).Know().Top<BossRushEventTopEntity>());
        play.OpenEvent(Gates);
        Assert.Contains("4321", play.Texts);
        Assert.False(play.Sees("rewardBtn") || play.Sees("storyBtn"));
        Press($"「{EventTable.Get(Gates).StageAt(102).Boss.Name}」クリアで解放");
        Assert.False(play.Sees("Start"));
        play.Host.Run(5);
        play.Host.Tap(
            StageSearch.MiddleOf(play.Find<EventStageWindowView>()!.Object.GetAllInChildren<BossRushTabItemView>().Last().Object)
        );
        play.Settle();
        Assert.Contains("ほしのみ大王ゼリー", play.Texts);

        Prepare(Fair, 101, 102, 103);
        play.GoTo(Presenter.Quest, new QuestEventListPresenterElementsModel { QuestType = QuestSubPresenterType.EventList });
        ChooseFromList(Fair);
        Assert.DoesNotContain(EventTable.Get(Gates).Tabs[0].Name, play.Texts);
        Press(EventTable.Get(Fair).Tabs[1].Name);
        Press("森の主 ライカク");
        Press("Start");
        Assert.Equal(Fair * 1000 + 201, Battle.StageID);
    }

    [Fact]
    public void A_challenge_comes_back_to_its_tab_with_the_best_damage_and_the_reward_list_marks_its_step()
    {
        Prepare(Clock, 101);
        play.OpenEvent(Clock);
        Press(EventTable.Get(Clock).Tabs[1].Name);
        Press(NameOf(Clock, 201));
        FightAndReturn();
        long best = play.Arrange(call => call.VisitEvent(Clock).BestDamage(EventTable.Get(Clock).StageAt(201)));
        Assert.True(best > 0);
        play.ClosePopups(); // The popups announce a new episode.
        play.WaitFor($"{best:#,0}");
        Press("rewardBtn");
        Press(NameOf(Clock, 201));
        Assert.NotNull(play.Find<PopupEnchantQuestRewardListView>());
    }

    [Fact]
    public void An_ended_rush_shows_its_stages_without_tabs_and_story_and_refuses_a_sortie()
    {
        Prepare(Clock);
        play.Time.Advance(TimeSpan.FromDays(10));
        play.OpenEvent(Clock);
        Assert.Contains("イベントは終了しました", play.Texts);
        Assert.False(play.Sees("storyBtn") || play.Sees(EventTable.Get(Clock).Tabs[1].Name));
        Press(NameOf(Clock, 101));
        play.WaitFor("このイベントは終了しました。");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_top()
    {
        Prepare(Clock, 101);
        play.Arrange(call => call.VisitEvent(Clock).Progress.BestDamage[Clock * 1000 + 201] = 5000);
        new Walk(play, Presenter.Quest) { Elements = () => QuestEventType.BossRushEvent.WayInto(Clock) }.Take(taps: 100, proof: () =>
        {
            play.OpenEvent(Clock);
            play.Tap("rewardBtn");
            play.WaitFor(NameOf(Clock, 201));
            play.Back();
        });
    }
}
