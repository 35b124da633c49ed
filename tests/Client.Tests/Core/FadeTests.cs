/*
 * Drives a fade on the virtual clock and checks that a reversed one neither jumps nor takes its
 * full time.
 */
namespace VEM.Tests;

public sealed class FadeTests : ClientTestBase
{
    [Fact]
    public void A_fade_that_turns_back_goes_on_from_where_the_cover_is()
    {
        Templates.Read(
            "Test/Fade",
            """
            <FadeManager anchor="Stretch">
              <Canvas id="fadeCanvas" active="false"><Shape id="fadeImage"/></Canvas>
            </FadeManager>
            """
        );
        FadeManager fade = Templates.Get("Test/Fade")!.Instantiate<FadeManager>(Root);
        fade.FadeOut(0, FadeColor.black);
        fade.FadeIn(1, FadeColor.black);
        Host.Run(0.4);
        fade.FadeOut(1, FadeColor.black);
        Host.Step();
        // After 0.4 of a one-second fade-in the cover is at about 0.6. A restart would show nearly
        // 0 or 1 here.
        Assert.InRange(fade.fadeImage.Alpha, 0.55f, 0.7f);
        // Only about 0.4 of the cover is missing, so half a second is enough although the fade was
        // asked to last one.
        Host.Run(0.5);
        Assert.Equal((true, false, 1), (fade.IsFade, fade.IsFading, fade.fadeImage.Alpha));
    }
}
