using VEM.Server;

namespace VEM.Tests;

public sealed class TutorialStartTests() : TitleTestBase(Start.New)
{
    /// <summary>The tutorial's own small download is enough to begin. The rest is downloaded during the tutorial.</summary>
    [Theory]
    [InlineData("はい", 10)]
    [InlineData("いいえ", 0)]
    public void A_brand_new_player_may_skip_the_tutorial(string answer, int step)
    {
        AnswerQuestions();
        Assert.Contains(play.Texts, text => text.Contains("(0.1MB)"));
        play.Host.Tap(play.Find("はい")!);
        Assert.True(play.Host.RunUntil(() => play.Sees("確認") && !PopupController.IsOpeningPopup));
        // She may still be tapping when the question opens. A tap beside it would answer it.
        play.Host.Run(0.6);
        play.Host.Tap(new Vector2(0, -300));
        play.Host.Run(1);
        TapAndLeave(answer);
        Assert.Equal(step, play.Server.World.Accounts.All.Single().Get<TutorialBook>().TutorialStep);
        Assert.Equal(1, Save.GetValue(SaveManager.Key.IsPreTutorialDownload));
        Assert.True(play.Host.RunUntil(() => Save.GetValue(SaveManager.Key.Is_PreLoad) == 1));
    }
}
