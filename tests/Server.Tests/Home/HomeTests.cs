using System.Text.Json.Nodes;
using VEM.Harness;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class HomeTests : ServerTestBase
{
    async Task<HomeDataResultEntity> Home() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result;

    [Theory]
    [InlineData(3, "home_bg_harbor_3")]
    [InlineData(5, "home_bg_harbor_1")]
    [InlineData(17, "home_bg_harbor_2")]
    [InlineData(23, "home_bg_harbor_3")]
    public async Task The_scenery_follows_the_time_of_day(int hour, string scenery)
    {
        Time.Now = new DateTimeOffset(2026, 4, 1, hour, 0, 0, TimeSpan.FromHours(9));
        await SignIn();
        Assert.Equal(scenery, (await Home()).bg_list.Single(bg => bg.screen_type == 3).bg_id);
    }

    [Fact]
    public async Task A_line_counts_as_heard_from_then_on_and_only_if_somebody_says_it()
    {
        await SignIn();
        HomeUnitVoiceEntity line = (await Home()).home_unit_list[0].voice_list[0];
        Assert.Equal(0, line.is_book_unlock);
        await Ask<HomeUnlockVoiceRepository>(ApiName.HomeUnlockVoice, new HomeUnlockVoiceRequestEntity { voice_id = line.id });
        await Restart();
        await SignIn();
        Assert.Equal(1, (await Home()).home_unit_list[0].voice_list[0].is_book_unlock);

        // The first voice belongs to nobody. The character says the second one only to closer friends.
        foreach (int id in new[] { 5, 1006001 * 1000 + 17 })
        {
            await Ask<HomeUnlockVoiceRepository>(ApiName.HomeUnlockVoice, new HomeUnlockVoiceRequestEntity { voice_id = id });
            Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        }
    }

    /// <summary>Without words, a character would speak beside an empty speech bubble.</summary>
    [Fact]
    public void Everybody_has_words_for_every_line()
    {
        string file = Path.Combine(Project.Root, "content", "Assets", "AssetBundles", "Home", "Lines.json");
        JsonNode words = JsonNode.Parse(File.ReadAllText(file))!["lines"]!;
        string[] missing =
        [
            .. from id in CharacterTable.All.Select(character => character.Id).Append(HomeTable.Values.Reporter)
            let lines = HomeTable.Values.Greetings.Concat(HomeTable.Values.Touches).Select(line => line.Line)
            let silent = lines.Where(line => words[$"{id}"]?[$"{line}"] is null).ToArray()
            where silent.Length > 0
            select $"Home/Lines.json has no words of {id} {Persona.Find(id)?.Name} for {string.Join(", ", silent)}.",
        ];
        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    [Fact]
    public async Task Everybody_stands_once_and_each_day_another_visitor_comes()
    {
        await SignIn();
        var visitors = new HashSet<int>();
        for (int day = 0; day < 4; day++, Time.Now += TimeSpan.FromDays(1))
        {
            HomeUnitEntity[] units = (await Home()).home_unit_list;
            Assert.Equal([1, 2, 3, 4, 5], units.Select(unit => unit.position));
            Assert.Equal(5, units.DistinctBy(unit => unit.unit_illust_id).Count());
            visitors.Add(units[4].unit_illust_id);
        }
        Assert.Equal(4, visitors.Count);
    }
}
