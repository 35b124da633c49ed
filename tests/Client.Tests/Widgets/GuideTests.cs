namespace VEM.Tests;

public sealed class GuideTests : IDisposable
{
    const int Speaker = Yume;
    const int Nobody = 1999001;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    GuideView Show(int charaId)
    {
        var view = Templates.Get("Kit/Guide")!.Instantiate<GuideView>(PopupController.GetLayer(PopupLayer.First)!);
        play.Host.Await(view.Show(new Guide(charaId, "案内人", "ようこそ") { TapVoices = [1], Words = ["なあに？"] }));
        return view;
    }

    [Fact]
    public void She_answers_a_tap_and_falls_silent_when_hidden()
    {
        GuideView guide = Show(Speaker);
        play.Tap("ようこそ");
        Assert.Equal((true, true), (play.Sees("なあに？"), SoundManager.Instance.IsPlayVoice(0)));
        guide.SetActive(false);
        Assert.False(SoundManager.Instance.IsPlayVoice(0));
    }

    [Fact]
    public void Without_portrait_and_voice_the_balloon_works_on()
    {
        GuideView guide = Show(Nobody);
        play.Host.Excuse<MissingPictureException>();
        play.Tap("ようこそ");
        guide.Greet();
        play.Tap("ようこそ");
        Assert.True(play.Sees("なあに？"));
    }
}
