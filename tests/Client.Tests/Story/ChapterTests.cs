using VEM.Novel;
using VEM.Story;

namespace VEM.Tests;

public sealed class ChapterTests : ClientTestBase
{
    [Fact]
    public void All_chapters_are_sound()
    {
        List<string> problems = Chapters.Check();
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    [Fact]
    public void A_text_of_four_lines_is_too_long()
    {
        string line = new('あ', 35);
        Assert.Empty(Chapters.LongTexts($"{line}|{line}|<b>{line}</b>"));
        Assert.StartsWith("2: ", Assert.Single(Chapters.LongTexts($"あかり 笑: やあ\nあかり: 一|二|{line}あ")));
    }

    [Theory]
    [InlineData("あかい 笑: やあ", "あかい is no character")]
    [InlineData("あかり 泣: やあ", "泣 is no character, face, gesture or side")]
    [InlineData("あかり 笑：やあ", "narrow colon")]
    [InlineData("/bg 月面", "月面 is not contained in file setting")]
    [InlineData("/particle 砂 あられ", "あられ is not contained in file setting")]
    [InlineData("/sprite かけら layer=Top", "Top is not contained in layer setting")]
    [InlineData("/bg 港 fade=slow", "fade=slow can't be read")]
    [InlineData("/bg 港 fdae=1", "fdae=1 can't be read")]
    [InlineData("/dance", "/dance is no command")]
    [InlineData("/else", "/else is no command")]
    [InlineData("/jump theirs", "theirs is no label")]
    [InlineData("/wait long", "a wait is for")]
    [InlineData("/title: 一,二,Q", "a title is written")]
    [InlineData("@character あかり", "given twice")]
    [InlineData("@scenario first", "needs a label of its own")]
    public void A_wrong_row_is_reported_with_its_line(string row, string error)
    {
        string text = $"@scenario First\r\n{row}\r\n@scenario Second\r\n*theirs\r\n/jump First";
        ChapterFile chapter = ChapterReader.Read("Test", text, AdventureView.Commands(), Chapters.All()["Master"]);
        Assert.StartsWith("Test:2: ", chapter.Errors[0]);
        Assert.Contains(error, chapter.Errors[0]);
    }

    [Theory]
    [InlineData("Adventure/Characters/ch_1/a.asset", "Characters/HighQuality/general/ch_1/a.asset")]
    [InlineData("Adventure/BackGrounds/x.png", "Adventure/BackGrounds/HighQuality/x.png")]
    [InlineData("Adventure/Master.chapter.asset", "Adventure/Master.chapter.asset")]
    public void Files_are_found_in_the_catalogue(string fileName, string address) =>
        Assert.Equal("Assets/AssetBundles/" + address, ScenarioCatalog.GetAdress(fileName));
}
