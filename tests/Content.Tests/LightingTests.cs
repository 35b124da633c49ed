using SkiaSharp;
using VEM.ContentBuilding.Light;
using VEM.ContentBuilding.Rig;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class LightingTests
{
    [Fact]
    public void A_part_throws_its_shadow_from_where_the_first_pose_puts_it()
    {
        var figure = new Figure();
        figure.Bone("root", null, SKPoint.Empty);
        figure.Bone("head", "root", SKPoint.Empty, degrees: 90);
        figure.Draw(new Place("wall", "root"), sheet =>
            sheet.Fill(sheet.Closed("-200,-200! 200,-200! 200,200! -200,200!"), SKColors.Silver)
        );
        // It is drawn on the right, and the head's rotation puts it above the middle.
        figure.Draw(new Place("ball", "head"), sheet => sheet.Fill(sheet.Closed("60,-30! 120,-30! 120,30! 60,30!"), SKColors.White));

        Lighting.Apply(figure, _ => new Surface(SKColors.Gray) { Sun = _ => SKColors.White });

        using var wall = new SKBitmap(500, 500);
        using (var canvas = new SKCanvas(wall))
        {
            canvas.Translate(250, 250);
            canvas.DrawPicture(figure.Parts[0].Picture);
        }
        SKColor At(int x, int y) => wall.GetPixel(250 + x, 250 + y);
        Assert.InRange(At(0, -55).Red, 1, 140);
        Assert.Equal(SKColors.Silver, At(90, 35));
        Assert.Equal(0, At(215, 0).Alpha);
    }
}
