using VEM.Server;
using VEM.Story;
using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Tests;

/// <summary>What a new player is told in her first minutes.</summary>
public sealed class GuideHandTests : HandTestBase
{
    static TutorialManager Guide => GameManager.Instance.TutorialManager;

    void SetStep(Progress step)
    {
        play.Player.Get<TutorialBook>().TutorialStep = (int)step;
        Guide.InjectProgress((int)step);
    }

    [Theory]
    [MemberData(nameof(Hands))]
    public void From_the_login_bonus_to_the_first_words_at_home(string hand)
    {
        SetStep(Progress.LoginBonus);
        play.GoTo(Presenter.LoginBonus);
        Go(hand, Vector2.Zero, () => play.Find<TutorialCursorView>() is not null);
        AssertRead(Guide.GetMessageData(10).Message);
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_dream_to_the_opening_film(string hand)
    {
        SetStep(Progress.DemoBattle);
        play.ReadsScenarios = true;
        play.GoTo(Presenter.TutorialCheck);
        // The upper choice lies where she taps.
        Go(hand, new Vector2(0, -27), () => play.Find<OpeningMovieView>() is not null && Popups == 0);
    }

    /// <summary>The guide to the quests opens by itself, and its close button lies where she taps.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.5)]
    public void Steady_taps_on_a_button_of_the_footer_close_the_guide_that_follows(double pause)
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, false);
        play.GoTo(Presenter.Home);
        Assert.InRange(SecondsUnderTaps(StageSearch.MiddleOf(play.Find("FooterQuest")!), pause), 1, 3);
    }

    /// <summary>Beside the guide to the quests, one of them lies where she has tapped at home.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.5)]
    public void Steady_taps_on_the_quests_do_not_run_through_their_guide_into_one_of_them(double pause)
    {
        play.GoTo(Presenter.Quest);
        play.ClosePopups();
        play.GoTo(Presenter.Home);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, false);
        Vector2 quest = StageSearch.MiddleOf(play.Find("questBtn")!) + new Vector2(90, 20);
        SecondsUnderTaps(quest, pause);
        double closed = Clock.RealNow;
        TapUntil(() => !play.Sees("メインクエスト"), quest, pause);
        Assert.InRange(Clock.RealNow - closed, 1.2, 3);
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_the_days_first_stamp_to_the_last(string hand)
    {
        play.GoTo(Presenter.LoginBonus);
        Go(hand, Vector2.Zero, () => play.Screen == Presenter.AppealMovie);
        foreach (LoginBonus bonus in LoginBonusTable.Values.Where(bonus => bonus.Away is null))
            AssertRead(ItemTable.Find(bonus.Days[0].Id)!.Name);
    }
}
