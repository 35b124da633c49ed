/*
 * Feeds touches and wheel turns into the input of the game and checks the position and scale of
 * the portrait after them. The view only reports pinches and drags as events, so the constructor
 * connects these to the methods that move and scale the portrait. Reported input takes effect when
 * the host steps or runs, so each test does that before it looks.
 */
namespace VEM.Tests;

/// <summary>Tests of the view that fills the screen with a portrait, which is moved and zoomed with fingers, mouse and wheel.</summary>
public sealed class MaximizeTests : ClientTestBase
{
    readonly MaximizeCharaView view;

    public MaximizeTests()
    {
        Templates.Read(
            "Test/Maximized",
            """
            <MaximizeCharaView anchor="Stretch">
              <TouchArea anchor="Stretch" catchesHits="true"/>
              <Use template="Kit/Portrait" id="charaRootRect" at="0 100" preview="1001001"/>
            </MaximizeCharaView>
            """
        );
        view = Templates.Get("Test/Maximized")!.Instantiate<MaximizeCharaView>(Root);
        view.initialize();
        view.StartZoom();
        view.PinchEvent.Subscribe(view.SetCharaRoot_Scale);
        view.DragEvent.Subscribe(step => view.SetCharaRoot_position(step.X, step.Y));
        Host.Step();
    }

    Place Portrait => view.GetCharaRoot();
    Vector2 Position => Portrait.LocalPosition.AsVector2();

    void Touch(int finger, TouchPhase phase, float x, float y) => Host.Loop.Input.Report(finger, phase, new Vector2(x, y));

    [Fact]
    public void A_drag_moves_the_portrait_up_to_its_limits()
    {
        Host.Drag(new Vector2(0, 0), new Vector2(60, -40));
        // The portrait starts at (0, 100), and the drag adds (60, -40).
        Assert.Equal(new Vector2(60, 60), Position);
        Host.Drag(new Vector2(-500, 0), new Vector2(500, 0));
        // The limit grows with the zoom, from 500 at scale 0.45 to 2500 at scale 5. At scale 1 it
        // is about 742, and the drag from 60 by 1000 would go beyond it.
        float limit = float.Lerp(500, 2500, (1 - 0.45f) / (5 - 0.45f));
        Assert.Equal(limit, Position.X, 0.01f);
    }

    [Fact]
    public void A_pinch_zooms_around_the_fingers()
    {
        // Remembers which point of the portrait lies midway between the fingers. The same point
        // must still be there after the zoom.
        Vector2 underFingers = Portrait.ToLocal(new Vector2(50, 200));
        Touch(1, TouchPhase.Down, 0, 200);
        Touch(2, TouchPhase.Down, 100, 200);
        Host.Step();
        Touch(1, TouchPhase.Move, -50, 200);
        Touch(2, TouchPhase.Move, 150, 200);
        Host.Step();
        // The fingers go from 100 to 200 apart, and this doubling gives a scale of 1.5. Their
        // middle stays at (50, 200).
        Assert.Equal(1.5f, Portrait.LocalScale.X, 0.001f);
        Assert.Equal(0, Vector2.Distance(underFingers, Portrait.ToLocal(new Vector2(50, 200))), 0.1f);

        Vector2 before = Position;
        // When one finger leaves, the other must not be taken for a drag that makes the portrait
        // jump.
        Touch(1, TouchPhase.Up, -50, 200);
        Host.Step();
        Host.Step();
        Assert.Equal((before, 1.5f), (Position, Portrait.LocalScale.X));
    }

    [Fact]
    public void The_wheel_zooms_within_limits_and_the_reset_brings_the_portrait_back()
    {
        Host.Loop.Input.Report(0, TouchPhase.Wheel, Vector2.Zero, wheel: new Vector2(0, 1));
        Host.Run(1);
        Assert.Equal(1.3f, Portrait.LocalScale.X, 0.01f);
        // Far more than is needed to reach the smallest scale, so the result must be exactly 0.45.
        Host.Loop.Input.Report(0, TouchPhase.Wheel, Vector2.Zero, wheel: new Vector2(0, -50));
        Host.Run(1);
        Assert.Equal(0.45f, Portrait.LocalScale.X);

        view.ResetZoom();
        Assert.Equal((new Vector2(0, 100), 1), (Position, Portrait.LocalScale.X));
    }
}
