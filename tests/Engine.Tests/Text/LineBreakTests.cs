using Xunit;

namespace VEM.Engine.Tests;

public sealed class LineBreakTests : GameTestBase
{
    /// <param name="room">The width of the label in characters.</param>
    [Theory]
    [InlineData("月夜の広場で交換所がひらく", 9, 7)]
    [InlineData("星を集めてお宝さがし", 6, 5)]
    [InlineData("「星の塔」の頂上だ", 7, 6)]
    // Two dashes form a single stroke, so they stay together.
    [InlineData("星空世界――夜", 5, 4)]
    // No phrase ends near the end of the line, so the line ends after a word.
    [InlineData("全てダウンロード", 6, 6)]
    // Breaking the line after a phrase would need another line, for which there may be no room.
    [InlineData("青空高く鳥がとぶよね", 5, 5)]
    public void Lines_end_with_a_phrase_where_that_takes_no_further_line(string text, int room, int longest)
    {
        const int size = 20;
        Label label = Box("Text", 0, 0, room * size, 100).Add<Label>();
        label.Text = text;
        label.FontSize = size;
        label.Wrap = true;
        label.Fit = false;
        Assert.Equal((2, longest * size), (label.LineCount, MathF.Round(label.PreferredSize.X)));
    }

    [Theory]
    [InlineData(TextAlign.Left, "・星を集めて宝をさがすよ", 6, 3)]
    [InlineData(TextAlign.Center, "・星を集めて宝をさがすよ", 6, 2)]
    public void The_further_lines_of_a_point_stand_below_its_words(TextAlign align, string text, int room, int lines)
    {
        const int size = 20;
        Label label = Box("Text", 0, 0, room * size, 100).Add<Label>();
        label.Text = text;
        label.FontSize = size;
        label.Wrap = true;
        label.Fit = false;
        label.Align = align;
        Assert.Equal(lines, label.LineCount);
    }
}
