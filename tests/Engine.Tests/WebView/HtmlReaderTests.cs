using System.Text;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class HtmlReaderTests
{
    /// <summary>
    /// Pages are written by many people. Even if something is left open, closed twice or unknown, their text must be shown.
    /// </summary>
    [Theory]
    [InlineData("<p>一つ<p>二つ", "Body 一つ", "Body 二つ")]
    [InlineData("<h1>見出し</h1>本文<br>次の行", "Heading1 見出し", "Body 本文/次の行")]
    [InlineData("<p>a  b\n c</p>", "Body a b c")]
    [InlineData("<p>長い文は\n  折り返す</p>", "Body 長い文は折り返す")]
    [InlineData("<p>かつ <b>太字<i>と</b>普通</p>", "Body かつ *太字と*普通")]
    [InlineData("<p><b>閉じない</p><p>次</p>", "Body *閉じない*", "Body 次")]
    [InlineData("<ol><li>一<li>二<ul><li>内</ul></ol>", "Item1 一", "Item2 二", "Item 内")]
    [InlineData("<ol><li><p>一</p><p>続き</p><li>二</ol>", "Item1 一", "Body 続き", "Item2 二")]
    [InlineData("x &lt;b&gt; &amp; 3 < 5 <unknown>y</unknown>", "Body x <b> & 3 < 5 y")]
    [InlineData("前<script>if (a < b) alert('<p>')</script><style>p{}</style><!-- <p>無 -->後", "Body 前後")]
    [InlineData("<a href='next?a=1&amp;b=2'>先</a>へ", "Body [next?a=1&b=2|先]へ")]
    [InlineData("<table><tr><th>名<td>値<tr><td>一<br>行<td>二</table>後", "Table *名*,値;一/行,二", "Body 後")]
    [InlineData("<img src=a.png alt=絵><hr>", "Picture a.png 絵", "Line")]
    [InlineData("<title>題</title></div></p></b><p>本文", "Body 本文")]
    [InlineData("<a href=\"x>開いた引用", "Body <a href=\"x>開いた引用")]
    [InlineData("", new string[0])]
    public void A_page_is_read_for_its_content(string html, params string[] blocks) =>
        Assert.Equal(blocks, HtmlReader.Read(html).Blocks.Select(Describe));

    [Fact]
    public async Task A_hostile_page_is_read_in_time()
    {
        string nested = string.Concat(Enumerable.Repeat("<div><b>", 50_000));
        string quotes = string.Concat(Enumerable.Repeat("<a href=\"", 300_000));
        // This takes seconds, or minutes on a very busy machine. It would take far longer if every open quote were followed to
        // the end of the page.
        Task reading = Task.Factory.StartNew(() => HtmlReader.Read(nested + "終" + quotes), TaskCreationOptions.LongRunning);
        await reading.WaitAsync(TimeSpan.FromMinutes(5));
    }

    static string Describe(PageBlock block) =>
        block switch
        {
            PageText text => $"{text.Kind}{(text.Number > 0 ? text.Number : "")} {Describe(text.Spans)}",
            PagePicture picture => $"Picture {picture.Source} {picture.Description}",
            PageTable table => "Table "
                + string.Join(';', table.Rows.Select(row => string.Join(',', row.Select(cell => Describe(cell.Spans))))),
            _ => "Line",
        };

    static string Describe(List<PageSpan> spans)
    {
        var text = new StringBuilder();
        foreach (PageSpan span in spans)
        {
            string mark = span.IsBold ? "*" : "";
            string words = mark + span.Text.Replace('\n', '/') + mark;
            text.Append(span.Link is null ? words : $"[{span.Link}|{words}]");
        }
        return text.ToString();
    }
}
