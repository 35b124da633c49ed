using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that the player returns to the event's main screen after leaving it for a battle or a link, or after a refusal.</summary>
public sealed class EventRoadTests : SortieSceneTestBase
{
    const int Story = 200001;
    const int Subdue = 300001;
    const int BossRush = 600001;
    const int Pass = 610002;
    const int Lights = 610003;
    const int WorldRaid = 810001;
    const int Weekly = 1100001;
    const int Stampede = 1400001;
    const string Refused = "いまは入れません";

    static string NameOf(int quest, int stage) => EventTable.Get(quest).StageAt(stage).Name;

    void Visit(int quest, int cleared = 0, bool isFirst = false)
    {
        while (!play.Arrange(call => call.VisitEvent(quest).IsRunning))
            play.Time.Advance(TimeSpan.FromDays(1));
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(quest);
            if (!isFirst)
                visit.Know();
            foreach (int number in Enumerable.Range(1, cleared))
                visit.Progress.Stages.Results[quest * 1000 + number] = new(Rank: 1);
        });
        play.OpenEvent(quest);
    }

    [Fact]
    public void A_theme_stage_opens_an_episode_whose_link_leads_back()
    {
        Visit(Pass, cleared: 2, isFirst: true);
        play.Tap("閉じる");
        play.Tap("からっぽよろい");
        FightAndReturn();
        play.Tap(StoryTable.Find(Pass)!.Episodes[1].Title);
        Assert.Equal(Presenter.Story, play.Screen);
        for (int backs = 0; backs < 4 && play.Screen == Presenter.Story; backs++)
            play.Back();
        play.Tap("ミッション");
        play.Tap("一括受取");
        Assert.Contains("勇者の特訓", play.Texts);
    }

    [Fact]
    public void A_challenge_comes_back_on_its_tab_with_the_damage()
    {
        Visit(Lights, cleared: 2);
        play.Tap("チャレンジ");
        play.Tap(NameOf(Lights, 101));
        FightAndReturn();
        long best = play.Arrange(call => call.VisitEvent(Lights).Progress.BestDamage[Lights * 1000 + 101]);
        play.WaitFor($"{best:#,0}");
        Assert.DoesNotContain("さまよう灯り", play.Texts);
    }

    [Fact]
    public void The_weekly_challenge_comes_back_from_its_battle_and_begins_anew_on_Monday()
    {
        Visit(Weekly);
        play.Tap(NameOf(Weekly, 1));
        play.Tap("おまかせ編成");
        play.Tap("決定");
        FightAndReturn();
        long best = play.Arrange(call => call.VisitEvent(Weekly).Progress.BestDamage[Weekly * 1000 + 1]);
        play.Tap($"{best:#,0}pt");
        play.Time.Advance(TimeSpan.FromDays(7));
        play.GoTo(Presenter.Home);
        Visit(Weekly);
        Assert.Equal(2, play.Texts.Count(text => text == "- pt"));
    }

    /// <summary>
    /// After the end, the server refuses the rematch and the sortie screen. The weekly challenge is left out, because it begins anew at the
    /// same moment, and the solo raid, because its sortie screen stays open.
    /// </summary>
    [Theory]
    [InlineData(Story, "再挑戦", "ステージ 1")]
    [InlineData(Story, "編成を変える", "ステージ 1")]
    [InlineData(BossRush, "再挑戦", "ほしのみ大王ゼリー")]
    [InlineData(Pass, "再挑戦", "きりかぶじいや")]
    [InlineData(Subdue, "編成を変える", "挑戦")]
    [InlineData(Stampede, "編成を変える", "初級")]
    [InlineData(WorldRaid, "編成を変える", "startBtn", "閉じる", "閉じる", "Boss", "初級", "CampRelese", "解放する")]
    public void An_end_during_a_battle_is_told_once_and_leads_to_the_top(int quest, string choice, params string[] road)
    {
        play.Time.Advance(play.Arrange(call => call.EndOf(call.VisitEvent(quest).Run.Next().Last) - call.Now) - TimeSpan.FromHours(1));
        Visit(quest);
        foreach (string button in road)
        {
            play.WaitFor(button);
            play.Tap(button);
        }
        LoseAndPress(choice, meanwhile: () => play.Time.Advance(TimeSpan.FromHours(1)));
        play.WaitFor("閉じる");
        play.Tap("閉じる");
        play.WaitFor("backBtn");
        Assert.Equal((Presenter.Quest, 0), (play.Screen, PopupController.GetPopupLength()));
    }

    [Theory]
    [InlineData(Pass, ApiName.ThemeEventMissionList, "ミッション")]
    [InlineData(Pass, ApiName.ThemeEventStageDetail, "きりかぶじいや")]
    [InlineData(Weekly, ApiName.EnchantQuestMissionList, "ミッション")]
    [InlineData(Weekly, ApiName.EnchantQuestStageDetail, null)]
    [InlineData(Weekly, ApiName.EnchantQuestTeamList, null)]
    [InlineData(Stampede, ApiName.StampedeEventMissionList, "ミッション")]
    [InlineData(Stampede, ApiName.StampedeEventStageDetail, "初級")]
    public void After_a_refusal_the_top_answers_again(int quest, ApiName refused, string? button)
    {
        Visit(quest);
        play.Refuse(refused, Refused);
        for (int round = 0; round < 2; round++)
        {
            play.Tap(button ?? NameOf(quest, 1));
            play.WaitFor(Refused);
            play.Back();
        }
    }
}
