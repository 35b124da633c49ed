using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public class SteadyFrameTests : GameTest
{
    [Fact]
    public void A_picture_that_stands_still_takes_no_memory()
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
        using var renderer = new StageRenderer(Host.Loop.Stage);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        Frames(10);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 20);

        void Frames(int count)
        {
            for (int i = 0; i < count; i++)
            {
                Host.Step();
                renderer.Draw(surface.Canvas, 1280, 720);
            }
        }
    }
}
