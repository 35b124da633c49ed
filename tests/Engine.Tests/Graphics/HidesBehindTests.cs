/*
 * Checks that HidesBehind changes nothing that can be seen. A window with the component is built
 * over half-transparent shapes, inside a different parent in each case, and drawn with the
 * component on and then off. The two pictures must match in every pixel.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class HidesBehindTests : GameTest
{
    [Theory]
    [InlineData("""<Group>{0}</Group>""")]
    [InlineData("""<Group scale="0.773" at="301.3 -170.6">{0}</Group>""")]
    [InlineData("""<Group turn="20">{0}</Group>""")]
    [InlineData("""<CanvasGroup alpha="0.9">{0}</CanvasGroup>""")]
    [InlineData("""<Clip size="300 200">{0}</Clip>""")]
    [InlineData("""<Canvas order="-1">{0}</Canvas>""")]
    public void The_picture_is_the_same_as_without(string around)
    {
        const string Window = """
            <Shape size="700 500" corner="20" color="#ffffff"><With.HidesBehind edge="8"/><Shape size="400 300" color="#00ff0080"/></Shape>
            """;
        // The last small square spans 325 to 365 and so straddles the unscaled window's right edge
        // at 350. The one in the centre lies wholly behind it.
        Build<CanvasGroup>(
            $"""
            <CanvasGroup>
              <Shape size="1000 600" color="#ff000080"/>
              <Shape size="900 450" at="-20.5 0" color="#0000ff80" outline="#ffff00" outlineWidth="30"/>
              <Shape size="40 40" color="#00ffff"/>
              <Shape size="40 40" at="345 0" color="#00ffff"/>
              {string.Format(around, Window)}
            </CanvasGroup>
            """
        );
        SKColor[] with = Pixels();
        Root.GetInChildren<HidesBehind>()!.Enabled = false;
        Assert.True(with.AsSpan().SequenceEqual(Pixels()));
    }

    SKColor[] Pixels()
    {
        // The step comes before the picture so that a change to the scene is included.
        Host.Step();
        using SKImage picture = Host.Picture();
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        return pixels.Pixels;
    }
}
