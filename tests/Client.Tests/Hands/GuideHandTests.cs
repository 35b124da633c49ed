using VEM.Server;
using VEM.Story;
using static VEM.Title.ITutorialManageModel;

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
