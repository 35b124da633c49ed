/*
 * Checks that drawing a running scene allocates next to nothing on the managed heap. Each test
 * builds a scene that keeps moving, then hands over to AssertFramesTakeNoMemory, which steps the
 * game and draws every frame with two renderers, one through Draw and one through DrawChanges.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SteadyFrameTests : GameTestBase
{
    [Fact]
    public void A_picture_in_which_little_moves_takes_no_memory()
    {
        Box("Plate", 0, 0, 400, 200)
            .Add(
                new Shape
                {
                    Color = SKColors.White,
                    ColorBelow = SKColors.SkyBlue,
                    Outline = SKColors.Navy,
                    OutlineWidth = 2,
                }
            );
        Box("Title", 0, 40, 300, 60)
            .Add(
                new Label
                {
                    Text = "Pelloran",
                    Shadow = SKColors.Black,
                    Outline = SKColors.Navy,
                    OutlineWidth = 3,
                }
            );
        // The small shape moves in a loop, so that there is something to redraw in a picture that
        // otherwise stands still.
        Build<TimelinePlayer>(
            """
            <TimelinePlayer playsOnEnable="true" loop="true"><Shape size="9 9" color="#f00"><With.Track x="0:0 0.3:40"/></Shape></TimelinePlayer>
            """
        );
        AssertFramesTakeNoMemory();
    }

    [Fact]
    public void Nor_does_a_world_in_which_timelines_and_animators_play()
    {
        // The timeline loops and the two animator states name each other as next, so the movement
        // doesn't run out while frames are measured.
        Build<TimelinePlayer>(
            """
            <TimelinePlayer playsOnEnable="true" loop="true">
              <GameCamera fieldOfView="40" z="-10"><With.Track x="0:0 0.2:1" z="0:0 0.2:1"/></GameCamera>
              <World>
                <Shape size="1 1" z="2"><With.ValueTrack of="color" keys="0:#fff 0.2:#f00"/></Shape>
                <Emitter z="1" seconds="0.1"><With.Signal at="0.1" call="Play"/></Emitter>
                <Animator>
                  <With.AnimatorState name="Up" next="Down"/>
                  <With.AnimatorState name="Down" next="Up"/>
                  <With.Track in="Up Down" y="0:0 0.05:1"/>
                </Animator>
              </World>
            </TimelinePlayer>
            """
        );
        AssertFramesTakeNoMemory();
    }

    void AssertFramesTakeNoMemory()
    {
        using var renderer = new StageRenderer(Host.Loop.Stage);
        using var sparing = new StageRenderer(Host.Loop.Stage);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        // Ten frames run first, so that what is allocated once, such as caches, is not counted.
        Frames(10);
        // This counter only grows and a collection doesn't lower it. It covers the current thread
        // alone, so work on other threads goes unnoticed.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        // The average is a whole number, so up to 2099 bytes in 100 frames still pass as 20.
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 20);

        void Frames(int count)
        {
            for (int i = 0; i < count; i++)
            {
                Host.Step();
                renderer.Draw(surface.Canvas, 1280, 720);
                sparing.DrawChanges(surface.Canvas, 1280, 720, isKept: true);
            }
        }
    }
}
