using VEM.Server;

namespace VEM.Tests;

public sealed class QuestStageListTests : QuestSceneTestBase
{
    string Chapter => play.Texts.Single(text => text.StartsWith("第 ") && text.EndsWith(" 任務"));

    void OpenList(IPresenterElementsModel? link = null)
    {
        HearAllNews();
        play.GoTo(Presenter.Quest, link ?? Link());
    }

    void Swipe(float way)
    {
        Place frame = play.Find<QuestChapterView>()!.Place;
        Vector2 middle = frame.ToWorld(frame.Rect.Center);
        play.Host.Drag(middle, middle + new Vector2(way, 0), steps: 60);
        play.Settle();
    }

    [Fact]
    public void Arrows_and_swipes_turn_one_open_chapter_at_a_time_round_the_ends()
    {
        ClearChapter(2);
        HearAllNews();
        play.GoTo(Presenter.Quest);
        // Open the list twice: the second visit must not add its subscriptions to those of the first one.
        play.Tap("Main");
        play.Back();
        play.Tap("Main");
        Assert.Equal(("第 3 任務", true), (Chapter, play.Sees("0%")));
        play.Tap("RightArrow");
        Assert.Equal(("第 1 任務", false), (Chapter, play.Texts.Any(text => text.EndsWith('%'))));
        Swipe(-200);
        Assert.Equal("第 2 任務", Chapter);
        Swipe(200);
        Assert.Equal("第 1 任務", Chapter);
        play.Tap("LeftArrow");
        Assert.Equal("第 3 任務", Chapter);
    }

    [Fact]
    public void A_new_player_has_no_arrows_and_reads_why_hard_and_later_stages_are_locked()
    {
        play.Arrange(call => call.Player.Get<MainQuestBook>().Stages = new());
        OpenList(Link(ChapterId(1), StageId(1, 1, difficulty: 2), difficulty: 2));
        Assert.Equal(("第 1 任務", false), (Chapter, play.Sees("RightArrow")));
        play.Tap("ハード");
        Assert.Contains(play.Texts, text => text.Contains("クリアすると"));
        play.Host.Run(4);
        Assert.DoesNotContain(play.Texts, text => text.Contains("クリアすると"));
        play.Tap("ステージ 2");
        Assert.Contains(play.Texts, text => text.Contains("クリアすると"));
    }

    [Fact]
    public void The_hard_tab_shows_its_own_chapter_in_progress_and_is_remembered()
    {
        OpenList();
        Assert.Equal(("第 2 任務", true), (Chapter, play.Sees("20%")));
        play.Tap("ハード");
        Assert.Equal(("第 1 任務", true), (Chapter, play.Sees("0%")));
        play.Back();
        play.Tap("Main");
        Assert.Equal(("第 1 任務", true), (Chapter, play.Sees("0%")));
    }

    [Fact]
    public void A_stage_is_handed_to_the_sortie_screen_and_back_shows_its_chapter()
    {
        using IDisposable sortie = TestQuestPresenter.StandIn(play, QuestSubPresenterType.TeamTop);
        OpenList();
        play.Tap("LeftArrow");
        play.Tap("ステージ 3");
        Assert.Equal((true, false), (play.Sees($"TeamTop Main {ChapterId(1)} {StageId(1, 3)} False"), play.Sees("campaignBtn")));
        play.Back();
        Assert.Equal(("第 1 任務", true), (Chapter, play.Sees("campaignBtn")));
    }

    [Fact]
    public void A_challenge_shows_the_item_that_pays_it_and_asks_first_in_a_completed_chapter()
    {
        using IDisposable sortie = TestQuestPresenter.StandIn(play, QuestSubPresenterType.TeamTop);
        ClearChapter(1, rank: 5, stages: 6);
        play.Arrange(call => call.Grant(MainQuestTable.Find(StageId(1, 6))!.Stage.Ticket!));
        OpenList(Link(ChapterId(1), StageId(1, 6)));
        Assert.False(play.Sees("itemCostIcon"));
        play.Tap("ステージ 6");
        play.Tap("いいえ");
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.IsChallengeUseItem, 1);
        play.Tap("ステージ 6");
        play.Tap("はい");
        Assert.True(play.Sees($"TeamTop Main {ChapterId(1)} {StageId(1, 6)} True"));
        play.Back();
        play.WaitFor("itemCostIcon");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(11)]
    public void A_leader_walks_the_path_also_after_a_towers_own_team(int team)
    {
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.SelectTeamId, team);
        OpenList(Link());
        Assert.True(play.Sees("traveller"));
    }

    [Fact]
    public void New_contents_are_listed_once_after_the_guides_pages_and_their_link_has_a_way_back()
    {
        string hard = Unlocks.All.Single(unlock => unlock.Name == "hard").Title!;
        play.Arrange(call => call.Player.Get<StoryBook>().Read.Remove(call.NextChapter()!.Episodes[0].Id));
        play.GoTo(Presenter.Quest, Link());
        Assert.Equal((1, false), (PopupController.GetPopupLength(), play.Sees(hard)));
        PopupController.RemoveAll();
        play.WaitFor(hard);
        Assert.Contains("メインストーリー 第1章", play.Texts);
        play.Host.Tap(play.Find<ListView>()!.GetItemViews().ElementAt(2).Object.GetAllInChildren<ButtonWrapper>().Single().Object);
        play.Host.Run(1);
        play.Settle();
        Assert.Equal(("第 1 任務", true), (Chapter, play.Sees("0%")));
        play.Back();
        Assert.Equal(("第 2 任務", 0), (Chapter, PopupController.GetPopupLength()));
    }

    [Theory]
    [InlineData(1, 1, "第 1 任務", null)]
    [InlineData(1, 2, "第 1 任務", "0%")]
    [InlineData(4, 1, "第 2 任務", "20%")]
    [InlineData(2, 2, "第 1 任務", "0%")]
    [InlineData(2, 3, "第 2 任務", "20%")]
    public void A_link_opens_its_chapter_or_else_the_one_in_progress(int chapter, int difficulty, string shown, string? progress)
    {
        OpenList(Link(ChapterId(chapter), StageId(chapter, 1, difficulty), difficulty));
        Assert.Equal((shown, progress), (Chapter, play.Texts.SingleOrDefault(text => text.EndsWith('%'))));
    }

    [Theory]
    [InlineData(1, 1, "all other")]
    [InlineData(2, 2, "all hard second")]
    [InlineData(2, 3, "all other second")]
    public void The_chapter_names_the_campaigns_of_its_difficulty_once(int chapter, int difficulty, string names)
    {
        OpenList();
        QuestCampaignEntity[] running =
        [
            new() { name = "all", detail = "a" },
            new() { name = "again", detail = "a" },
            new()
            {
                name = "hard",
                detail = "b",
                class_type = 2,
            },
            new()
            {
                name = "other",
                detail = "b",
                class_type = 1,
            },
            new()
            {
                name = "second",
                detail = "c",
                target_quest_id_list = [ChapterId(2)],
            },
        ];
        play.Find<QuestListView>()!.SetCampaignText(running, ChapterId(chapter), difficulty);
        play.Host.Run(1);
        foreach (string name in $"{names} all".Split(' '))
        {
            Assert.Equal(1, play.Texts.Count(text => text == name));
            play.Host.Run(2.5);
        }
    }

    [Fact]
    public void The_main_quest_gets_its_chapter_back_after_the_view_was_arranged_for_patrols()
    {
        OpenList();
        QuestListView view = play.Find<QuestListView>()!;
        view.UseBg(QuestCategory.Search);
        view.CountPanel.Show(SearchQuestCountType.Rewardup, current: 0, max: 3, canRecover: true);
        play.Settle();
        Assert.Equal((true, true, false), (play.Sees("0/3"), play.Sees("ステージ 6"), play.Sees("第 2 任務")));

        play.Back();
        play.Tap("Main");
        Assert.Equal((false, true, "第 2 任務"), (play.Sees("0/3"), play.Sees("ステージ 1"), Chapter));
    }
}
