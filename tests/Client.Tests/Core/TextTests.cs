namespace VEM.Tests;

public sealed class TextTests : ClientTestBase
{
    [Fact]
    public void Every_text_is_written()
    {
        Assert.True(Host.Await(TextManager.Initialize()));
        Assert.All(Enum.GetValues<TextType>(), type => Assert.Equal(type == TextType.NONE, TextManager.GetText(type) == ""));
        Assert.Equal("閉じる", TextManager.GetText(TextType.CLOSE));
    }

    [Theory]
    [InlineData("Abc123", "Abc123")]
    [InlineData("1+1]}", @"1\+1]}")]
    [InlineData("A B\n", @"A\ B\n")]
    [InlineData("あ😀", @"\u3042\ud83d\ude00")]
    [InlineData("", "")]
    public void What_players_write_is_escaped_for_the_server(string text, string escaped) =>
        Assert.Equal(escaped, VEMCodeConverter.ChangeUnicodeEscaped(text));
}
