using System.Numerics;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class RichTextTests : GameTestBase
{
    Vector2 Measure(string text, float fontSize = 20, bool rich = true)
    {
        Label label = Box("Text", 0, 0, 10, 10).Add<Label>();
        label.Text = text;
        label.FontSize = fontSize;
        label.Rich = rich;
        return label.PreferredSize;
    }

    [Theory]
    [InlineData("<size=30>星空", 30)]
    [InlineData("<size=70%>星空", 14)]
    [InlineData("<size=1.5en>星空</size>", 30)]
    [InlineData("<size=-4>星空", 16)]
    [InlineData("<size=+10>星空", 30)]
    [InlineData("<voffset=0.1em>星空</voffset>", 20)]
    [InlineData("<style=\"Unknown\">星空</style>", 20)]
    [InlineData("<size=50%><voffset=-2px><i>星空</i></voffset></size>", 10)]
    public void Tags_take_no_room_and_a_line_grows_with_its_largest_glyph(string text, float size) =>
        Assert.Equal(new Vector2(Measure("星空", size).X, Math.Max(20, size)), Measure(text));

    [Theory]
    [InlineData("<size=big>a")]
    [InlineData("<size=-40>a")]
    [InlineData("(>_<)</b>")]
    public void What_is_no_tag_is_text(string text) => Assert.Equal(Measure(text, rich: false), Measure(text));

    [Fact]
    public void A_players_text_shows_as_it_was_typed()
    {
        const string typed = "</color><size=99><lt>";
        Assert.Equal(Measure(typed, rich: false), Measure($"<color=#ff0000>{RichText.Literal(typed)}</color>"));
    }
}
