using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class RichTextTests
{
    [Theory]
    [InlineData("<size=30>a", 1.5f, 0)]
    [InlineData("<size=70%>a", 0.7f, 0)]
    [InlineData("<size=1.5en>a</size>", 1.5f, 0)]
    [InlineData("<size=-4>a", 0.8f, 0)]
    [InlineData("<size=+10>a", 1.5f, 0)]
    [InlineData("<voffset=0.1em>a</voffset>", 1, 0.1f)]
    [InlineData("<size=50%><voffset=-2px><i>a</i></voffset></size>", 0.5f, -0.1f)]
    public void Sizes_and_offsets_are_parts_of_the_texts_size(string text, float scale, float raise)
    {
        TextSpan span = Assert.Single(RichText.Read(text, 20));
        Assert.Equal(("a", scale, raise), (span.Text, span.Scale, span.Raise));
    }

    [Theory]
    [InlineData("<size=big>a")]
    [InlineData("<size=-40>a")]
    [InlineData("(>_<)</b>")]
    public void What_is_no_tag_is_text(string text) => Assert.Equal(text, Assert.Single(RichText.Read(text, 20)).Text);

    [Fact]
    public void A_players_text_keeps_its_brackets_and_the_look_around_it()
    {
        const string typed = "</color><size=99><lt>";
        List<TextSpan> spans = RichText.Read($"<color=#ff000080>{RichText.Literal(typed)}</color>", 20);
        Assert.Equal(typed, string.Concat(spans.Select(span => span.Text)));
        Assert.All(spans, span => Assert.Equal((1, new SKColor(255, 0, 0, 128)), (span.Scale, span.Color)));
    }
}
