using System.Text.RegularExpressions;
using VEM.Server;

namespace VEM.Tests;

public sealed class SearchQuestTests : SortieSceneTestBase
{
    /// <summary>
    /// The first stages of a patrol and of three practices. The practices with fire and with water share one count of attempts.
    /// </summary>
    const int Wisdom = 20301001,
        Fire = 70001001,
        Water = 70002001,
        Skills = 70101001;
    const string AllSkipPlate = "dailySkipText";
    const string NoAttribute = "上限解放素材クエストの属性を選択していません";
    const string NoMore = "これ以上回復することはできません。";

    public SearchQuestTests()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.PatorlQuest, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.JointQuest, true);
        ClearChapter(2);
        HearAllNews();
    }

    QuestListView View => play.Find<QuestListView>()!;

    static string NameOf(int stage) => SearchTable.Find(stage)!.Stage.Title!;

    int Left(int stage) => play.Arrange(call => call.CountsLeft(SearchTable.Find(stage)!.Kind));

    void Use(int stage, int runs) => play.Arrange(call => call.CountRuns(SearchTable.Find(stage)!, rank: 1, runs));

    void Open(string family)
    {
        play.GoTo(Presenter.Quest);
        play.Tap(family);
    }

    void TapRow(int place)
    {
        play.Host.Tap(StageSearch.MiddleOf(View.List.GetItemViews().ElementAt(place).Object));
        play.Settle();
    }

    void OpenLimitKind()
    {
        Open("合同演習");
        View.List.SetVerticleNormalizedPosition(0);
        play.Settle();
        play.Tap("残り挑戦回数");
    }

    void ReadSkipResult()
    {
        play.Host.Run(10);
        for (int taps = 0; taps < 5 && play.Find<StageSkipRewardView>() is not null; taps++)
        {
            play.Host.Tap(new Vector2(0, -300));
            play.Host.Run(3);
        }
        play.Settle();
    }

    [Fact]
    public void A_won_patrol_takes_a_count_and_opens_the_next_stage()
    {
        Open("パトロール");
        TapRow(1);
        string[] campaigns = play.Arrange(call =>
            call.RunningCampaigns().Where(each => each.Quest == QuestKind.Patrol).Select(each => each.Name).ToArray()
        );
        Assert.NotEmpty(campaigns.Intersect(play.Texts));
        play.Tap(NameOf(Wisdom + 1));
        play.WaitFor($"{NameOf(Wisdom)}をクリアすると解放されます。");
        play.Host.Run(3);
        View.List.SetVerticleNormalizedPosition(0);
        play.Tap(NameOf(Wisdom));
        FightAndReturn();
        Assert.True(play.Sees("2/3"));
        play.Tap(NameOf(Wisdom + 1));
        play.WaitFor("Start");
    }

    [Fact]
    public void The_attributes_share_a_count_and_back_goes_list_by_list()
    {
        Use(Water, runs: 1);
        OpenLimitKind();
        TapRow(0);
        Assert.True(play.Sees(NameOf(Fire + 2)) && play.Sees("2/3"));
        play.Back();
        Assert.True(play.Sees("クリアステージ"));
        play.Back();
        Assert.True(play.Sees(AllSkipPlate));
        play.Back();
        Assert.NotNull(play.Find<QuestTopView>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_count_is_recovered_as_far_as_the_day_allows(bool fromStages)
    {
        Use(Fire, runs: 3);
        OpenLimitKind();
        if (fromStages)
            TapRow(0);
        play.Tap("回復");
        play.Tap("itemIcon");
        play.Back();
        play.Tap("最大");
        play.Tap("回復する");
        play.WaitFor("挑戦回数を回復しました");
        play.Back();
        Assert.Equal((true, 2), (play.Sees("2/3"), Left(Fire)));

        play.Tap("回復");
        play.WaitFor(NoMore);
    }

    [Fact]
    public void A_count_that_began_anew_at_midnight_is_shown_after_the_refusal()
    {
        Use(Fire, runs: 3);
        OpenLimitKind();
        play.Tap("回復");
        play.Time.Advance(TimeSpan.FromDays(1));
        play.Tap("回復する");
        play.WaitFor(NoMore);
        play.Back();
        Assert.True(play.Sees("3/3"));
    }

    [Fact]
    public void A_skip_that_uses_the_count_up_leaves_for_the_plates()
    {
        Use(Fire, runs: 2);
        OpenLimitKind();
        TapRow(0);
        play.Tap(NameOf(Fire));
        play.ClosePopups();
        play.Tap("Skip");
        play.Tap("スキップ", near: "キャンセル");
        ReadSkipResult();
        Assert.Equal((true, 0), (play.Sees(AllSkipPlate), Left(Fire)));
    }

    [Fact]
    public void The_all_skip_waits_for_an_attribute_and_keeps_the_choice()
    {
        Open("合同演習");
        play.Tap(AllSkipPlate);
        play.Tap("決定");
        Assert.True(play.Sees(NoAttribute));
        play.Tap(NameOf(Water));
        play.Tap("決定");
        Assert.True(play.Sees("attentionText"));
        play.Tap("キャンセル");
        play.Tap("決定");
        int stamina = play.Arrange(call => call.Stamina());
        int cost = int.Parse(Regex.Match(string.Concat(play.Texts), "スタミナを([0-9]+)消費してスキップします。").Groups[1].Value);
        Assert.True(cost > 0);
        play.Tap("スキップ");
        ReadSkipResult();
        Assert.Equal(stamina - cost, play.Arrange(call => call.Stamina()));
        Assert.Equal((0, 0, true), (Left(Water), Left(Skills), play.Sees("0/3")));
        play.Tap(AllSkipPlate);
        play.WaitFor("スキップできるステージがありません。");
    }

    [Fact]
    public void Two_sisters_are_applied_and_a_third_is_not()
    {
        play.Arrange(call => call.Player.Get<SisterBook>().Sisters.ForEach(sister => sister.HasExtra = true));
        Open("合同演習");
        play.Tap(AllSkipPlate);
        play.Tap("変更");
        // Mariela was chosen automatically when her ability was released, so the first tap removes her.
        foreach (int id in new[] { Mariela, Noetta, Pirika, Mariela })
            play.Tap("適用", near: SisterTable.Get(id).Name);
        play.Tap("閉じる");
        play.Tap("変更");
        Assert.True(play.Sees("2/2"));
        Assert.Equal([Noetta, Pirika], play.Arrange(call => call.Searches().Sisters));
    }

    [Theory]
    [InlineData("能力強化")]
    [InlineData("交換所")]
    public void Back_from_a_sister_the_popup_is_open_again_with_the_earlier_choice(string way)
    {
        Open("合同演習");
        play.Tap(AllSkipPlate);
        play.Tap(NameOf(Water));
        play.Tap("変更");
        play.Tap(way, near: SisterTable.Get(way == "交換所" ? Torte : Noetta).Name);
        play.ClosePopups();
        Assert.True(way == "交換所" ? play.Screen == Presenter.Shop : play.Find<SisterDetailView>() is not null);
        play.Back();
        play.WaitFor("シスター選択");
        play.Tap("閉じる");
        play.WaitFor("上記の内容でスキップを行います。");
    }

    [Theory]
    [InlineData(CharaSubPresenterType.StrengthenChara, Wisdom)]
    [InlineData(CharaSubPresenterType.ExSkill, Skills)]
    [InlineData(CharaSubPresenterType.LimitRelease, Fire)]
    public void A_growth_tab_leads_to_its_quest_and_back(CharaSubPresenterType tab, int stage)
    {
        var page = new PreparetionDetailPresenterElementsModel((int)CharaSubPresenterType.Detail, Akari, [Akari], UnitType.Chara);
        play.GoTo(Presenter.Chara, page with { TabId = tab - CharaSubPresenterType.Detail });
        play.ClosePopups();
        play.Tap("toQuestBtn");
        play.WaitFor(NameOf(stage));
        play.Back();
        Assert.Equal((Presenter.Chara, true), (play.Screen, play.Sees("toQuestBtn")));
    }
}
