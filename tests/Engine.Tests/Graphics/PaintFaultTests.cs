using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class PaintFaultTests : GameTest
{
    sealed class Faulty : Graphic
    {
        protected internal override void Paint(Painter painter)
        {
            painter.Canvas.Save();
            painter.Canvas.ClipRect(SKRect.Empty);
            throw new InvalidDataException("Its picture is damaged.");
        }
    }

    [Fact]
    public void A_graphic_that_fails_is_reported_once_and_all_others_are_drawn()
    {
        SceneObject box = Box("Box", 0, 0, 100, 100);
        box.Add(new Faulty());
        box.Add(new Shape { Color = SKColors.Red });
        Assert.Equal([SKColors.Red, SKColors.Red], ColorsAlongMiddle(0, 1));
        Assert.Equal(1, Host.Excuse<InvalidDataException>());
    }
}
