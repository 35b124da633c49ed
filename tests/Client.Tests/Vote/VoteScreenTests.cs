using VEM.Server;
using VEM.Vote;

namespace VEM.Tests;

/// <summary>Tests of the vote. The clock begins on a Wednesday at noon, when the player can already receive 30 tickets.</summary>
public sealed class VoteScreenTests : IDisposable
{
    const string Skip = "タップでスキップ";

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    void Open(int daysLater = 0)
    {
        play.Time.Advance(TimeSpan.FromDays(daysLater));
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Popuplarity, true);
        play.GoTo(Presenter.Popuplarity, new PopuplarityElementsModel(HomePopuplarityIconPhase.Open));
    }

    void Tap(params string[] names) => Array.ForEach(names, name => play.Tap(name));

    void Refuse(ApiName api) => play.Refuse(api, "だめ");

    void Until(Func<bool> test)
    {
        for (int i = 0; i < 400 && !test(); i++)
            play.Host.Run(0.1);
        Assert.True(test(), play.Describe());
    }

    int[] Winners() =>
        [
            .. play.Find<PopuplarityResultView>()
                ?.Object.GetAllInChildren<VoteWinnerView>()
                .Where(winner => winner.Object.IsActive)
                .Select(winner => winner.UnitId)
                ?? [],
        ];

    /// <summary>Opens the vote's result, without waiting for its animations to end.</summary>
    void BeginResult()
    {
        play.Time.Advance(TimeSpan.FromDays(4));
        var result = new PresenterModel(Presenter.Popuplarity, new PopuplarityElementsModel(HomePopuplarityIconPhase.Result));
        play.GoTo(Presenter.Home);
        SceneController.OnEnd(new SceneModel(result, null, isRelease: true)).Forget();
    }

    [Fact]
    public void After_a_vote_tickets_history_and_rewards_agree()
    {
        VoteMilestone[] milestones = VoteTable.Values.Milestones;
        Open();
        int votes = play.Held(VoteTable.Values.Ticket);
        Tap("竜胆 ひすい", "投票する", "最大", "投票");
        play.WaitFor("獲得報酬");
        Assert.Equal(milestones.Count(each => each.Votes <= votes), play.Texts.Count(text => text == "獲得済み"));
        Tap("必要投票数", "閉じる", "閉じる");
        Assert.Contains("0/99", play.Texts);

        Tap("投票履歴");
        Assert.Contains("翡翠の竜姫 竜胆 ひすい", play.Texts);
        play.Back();
        Tap("雲雀野 うた", "投票済みのみ OFF");
        Assert.Contains("翡翠の竜姫", play.Texts);
        Assert.False(play.Sees("雲雀野 うた"));

        Tap("報酬一覧");
        play.Tap("必要投票数", near: $"{milestones.Single(each => each.Reward.Kind == RewardKind.Character).Votes}");
        Assert.Equal(Presenter.CharaDetail, play.Screen);
        play.Back();
        play.WaitFor("投票する");
    }

    [Fact]
    public void A_skipped_presentation_gives_the_rewards_and_the_next_is_shown_again()
    {
        Open();
        foreach (bool skips in new[] { true, false })
        {
            Tap("投票する");
            StepCountBtn step = skips ? StepCountBtn.PlusBtn : StepCountBtn.MaxBtn;
            play.Host.Tap(play.Find<StepCountView>()!.Object.GetAllInChildren<ButtonWrapper>().ElementAt((int)step).Object);
            play.Settle();
            play.Host.Tap(play.Find("投票")!);
            Until(() => play.Texts.Contains(Skip));
            if (skips)
                play.Host.Tap(System.Numerics.Vector2.Zero);
            play.Host.Run(2.5);
            Assert.Equal(skips, play.Texts.Contains("獲得報酬"));
            Until(() => play.Texts.Contains("獲得報酬"));
            Tap("閉じる");
        }
        Assert.Contains("0/99", play.Texts);
    }

    [Fact]
    public void The_filter_without_votes_leaves_a_notice_and_no_buttons()
    {
        Open();
        Tap("投票済みのみ OFF");
        Assert.Equal((true, false), (play.Sees("投票したキャラクターはいません"), play.Sees("投票する")));
        Tap("投票済みのみ ON", "投票する");
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void The_closing_note_ends_a_counted_list(int daysLater, bool isShown)
    {
        string note = $"{VoteTable.Values.Threshold}位以降は五十音順です";
        Open(daysLater);
        Assert.DoesNotContain(note, play.Texts);
        play.Find<ListView>()!.GetScrollRect().VerticalPosition = 0;
        play.Host.Run(0.2);
        Assert.Equal(isShown, play.Texts.Contains(note));
    }

    [Fact]
    public void A_vote_that_comes_too_late_leaves_the_screen_working()
    {
        Open();
        Tap("投票する", "最大");
        play.Time.Advance(TimeSpan.FromDays(3));
        Tap("投票", "閉じる");
        Assert.Contains("30/99", play.Texts);
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void The_show_tells_the_servers_leaders_from_fifth_to_first_also_when_the_scenario_is_not_saved()
    {
        int[] leaders = [.. VoteTable.Candidates.OrderByDescending(each => each.Votes).Take(5).Select(each => each.Id).Reverse()];
        Refuse(ApiName.StoryDataSave);
        BeginResult();
        play.WaitFor("だめ");
        play.Tap("閉じる");
        foreach (int leader in leaders)
            Until(() => Winners().SequenceEqual([leader]));
        Until(() => Winners().SequenceEqual(leaders));
    }

    [Fact]
    public void A_skipped_show_counts_as_watched()
    {
        BeginResult();
        Until(() => Winners().Length == 1);
        play.Host.Tap(System.Numerics.Vector2.Zero);
        play.Host.Run(2);
        Assert.Equal((5, false), (Winners().Length, play.Sees(Skip)));
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);

        play.GoTo(Presenter.Popuplarity, new PopuplarityElementsModel(HomePopuplarityIconPhase.Result));
        play.Host.Run(0.2);
        Assert.Equal((5, false), (Winners().Length, play.Sees(Skip)));
    }

    [Fact]
    public void The_home_icon_opens_the_vote_until_its_countdown_runs_out()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Popuplarity, true);
        play.Time.Advance(TimeSpan.FromHours(60) - TimeSpan.FromMinutes(1));
        play.GoTo(Presenter.Home);
        play.ClosePopups();
        Tap("人気投票");
        play.WaitFor("投票する");
        play.Back();
        play.Host.Run(60);
        Tap("人気投票");
        Assert.Contains("集計中です", play.Texts);
    }

    [Theory]
    [InlineData(0, 1, 21, 111)]
    [InlineData(1, 2, 22, 112)]
    [InlineData(2, 3, 23)]
    [InlineData(3, 4, 10, 11, 12, 13)]
    public void Ranks_take_their_endings(int suffix, params int[] ranks) =>
        Assert.All(ranks, rank => Assert.Equal(suffix, VoteRankView.SuffixOf(rank)));

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Popuplarity).Take(taps: 600, proof: () =>
        {
            if (play.Sees("投票済みのみ ON"))
                Tap("投票済みのみ ON");
            Tap("報酬一覧");
            play.WaitFor("人気投票報酬");
            play.Back();
        });
}
