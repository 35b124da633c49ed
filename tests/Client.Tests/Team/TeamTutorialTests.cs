namespace VEM.Tests;

/// <summary>Tests of the team scene during the tutorial.</summary>
public sealed class TeamTutorialTests : QuestSceneTestBase
{
    void EnterAt(int step)
    {
        play.StandInFor(Presenter.TutorialCheck);
        GameManager.Instance.TutorialManager.InjectProgress(step);
        play.GoTo(Presenter.Home);
        SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Team, null), null, true)).Forget();
        play.Host.Run(3);
    }

    [Theory]
    [InlineData(7)]
    [InlineData(8)]
    public void A_team_is_formed_and_the_start_leads_back_into_the_tutorial(int step)
    {
        EnterAt(step);
        play.Tap("おまかせ編成");
        play.Back();
        play.Tap("おまかせ編成");
        play.Tap("決定");
        // Wait: the guide lets the player go on only when the number for the team's power has stopped rising.
        play.Host.Run(2);
        play.Tap("出撃");
        Assert.Equal(Presenter.TutorialCheck, play.Screen);
    }

    [Fact]
    public void At_a_step_without_a_lesson_it_is_passed_through()
    {
        EnterAt(10);
        Assert.Equal(Presenter.TutorialCheck, play.Screen);
    }
}
