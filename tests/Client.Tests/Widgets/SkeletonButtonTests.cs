/*
 * Drives one ButtonWrapper_Skeleton, built from a small template and a figure with three short
 * animations, through pointer moves, holds and locking. The constructor gives the face its data
 * and only then initializes the button, and the tests read the result from the face's current
 * animation, its colour and the log of the base class.
 */
using System.Text;

namespace VEM.Tests.Widgets;

public sealed class SkeletonButtonTests : WidgetTestBase
{
    const string Figure = """
        { "name": "door", "scale": 1, "bones": [{ "name": "root" }], "slots": [],
          "animations": { "cut_01": { "duration": 1 }, "cut_02": { "duration": 0.2 }, "cut_03": { "duration": 1 } } }
        """;

    readonly ButtonWrapper_Skeleton button;
    readonly SkeletonGraphic face;

    public SkeletonButtonTests()
    {
        Templates.Read(
            "Test/Door",
            """
            <ButtonWrapper_Skeleton size="200 200">
              <With.VEMButton id="button"/>
              <With.TouchArea/>
              <SkeletonGraphic id="skeleton" color="#ff8040"/>
            </ButtonWrapper_Skeleton>
            """
        );
        // The atlas has no pages, so its picture loader must not be called and throws if it is.
        SkeletonAtlas atlas = SkeletonAtlas.Read("""{"pages":[],"regions":{}}"""u8.ToArray(), _ => throw new InvalidOperationException());
        button = Make<ButtonWrapper_Skeleton>("Test/Door");
        face = button.Object.GetInChildren<SkeletonGraphic>()!;
        face.Data = SkeletonData.Read(Encoding.UTF8.GetBytes(Figure), atlas);
        button.Initialize();
    }

    string Playing => face.State!.Current(0)!.Animation.Name;

    void PointTo(Vector2 position)
    {
        Host.Loop.Input.Report(0, TouchPhase.Move, position);
        Host.Step();
    }

    [Fact]
    public void The_figure_greets_the_pointer_and_rests_when_it_leaves()
    {
        Assert.Equal("cut_01", Playing);
        PointTo(Vector2.Zero);
        Assert.Equal("cut_02", Playing);
        Host.Run(0.3);
        Assert.Equal("cut_03", Playing);
        // Leaving and returning within single frames must not leave the figure stuck in a
        // greeting: after 0.5 s it rests in cut_01.
        PointTo(new Vector2(500, 0));
        PointTo(Vector2.Zero);
        PointTo(new Vector2(500, 0));
        Host.Run(0.5);
        Assert.Equal("cut_01", Playing);
    }

    [Fact]
    public void It_keeps_the_games_time_and_holds_after_a_second()
    {
        button.ButtonHoldType = ButtonHoldType.Hold;
        Note("click", button.OnClick);
        Note("hold", button.OnHold);
        // Released after 0.9 s, the button tells its click about 0.1 s later: 900 - 17 + 100 = 983
        // ms.
        Hold(button, 0.9);
        Hold(button, 1.2);
        // The time is counted from the end of the frame in which the button was pressed, so one frame (17 ms) is missing.
        Assert.Equal("click 983, hold 983", Told());
        // With the clock stopped, even the second of waiting in Hold brings no click. It comes
        // once game time runs again.
        Clock.Scale = 0;
        Hold(button, 0.1);
        Assert.Equal("", Told());
        Clock.Scale = 1;
        Host.Run(0.2);
        Assert.StartsWith("click", Told());
    }

    [Fact]
    public void Locked_it_is_half_as_bright()
    {
        button.UpdateInteractable(false);
        Assert.Equal(new SkiaSharp.SKColor(127, 64, 32), face.Color);
        button.UpdateInteractable(true);
        Assert.Equal(new SkiaSharp.SKColor(255, 128, 64), face.Color);
    }
}
