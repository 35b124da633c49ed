/*
 * Plays AnnounceAnimation on a bare template and samples it on the way, once with hide and once
 * without, when the notice must stay visible at the end.
 */
namespace VEM.Tests;

public sealed class AnnounceAnimationTests : ClientTestBase
{
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_notice_pops_in_and_goes_when_it_should(bool hide, float last)
    {
        SceneObject root = Templates
            .Read("Notice", """<AnnounceAnimation><CanvasGroup id="announce"/><CanvasGroup id="announceTrail"/></AnnounceAnimation>""")
            .Instantiate(Root);
        CanvasGroup notice = root.Children[0].Get<CanvasGroup>()!;
        CanvasGroup trail = root.Children[1].Get<CanvasGroup>()!;
        bool isOver = false;
        root.Get<AnnounceAnimation>()!.Play(() => isOver = true, 0.5f, hide);
        // The runs add up to samples at 0.45, 1.05 and 1.65: just before the delay of 0.5 is over,
        // while the trail is half faded, and after the end.
        Host.Run(0.45);
        Assert.Equal(0, notice.Alpha);
        Host.Run(0.6);
        Assert.Equal((1, 1), (notice.Alpha, notice.Place.LocalScale.X));
        Assert.Equal(0.5f, trail.Alpha, 0.05f);
        Assert.False(isOver);
        Host.Run(0.6);
        Assert.True(isOver);
        Assert.Equal((last, 0), (notice.Alpha, trail.Alpha));
    }
}
