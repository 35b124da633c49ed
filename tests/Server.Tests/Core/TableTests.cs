using System.Reflection;
using System.Text;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that a mistake in a table is found, and reported with its file and its position.</summary>
public sealed class TableTests
{
    public sealed record Row(
        string Name,
        [KeyOf(typeof(ItemTable))] int[] Items,
        [Asset("Sprites/{0}.png")] string Picture = "",
        Reward? Gift = null,
        CharacterAttribute Attribute = default
    );

    static string[] Problems(string row)
    {
        try
        {
            Row[] rows = Tables.Parse<Row[]>("Things.json", new MemoryStream(Encoding.UTF8.GetBytes($"[\n{row}\n]")));
            return [.. new TableCheck(key => key.EndsWith("/there.png")).Of("Things.json", rows)];
        }
        catch (InvalidDataException error)
        {
            return [error.Message];
        }
    }

    [Theory]
    [InlineData("""{ "name": "a", "items": [], "pictrue": "there" }""", "Things.json(2)", "pictrue")]
    [InlineData("""{ "name": "a" }""", "Things.json(2)", "Items")]
    [InlineData("""{ "name": null, "items": [] }""", "Things.json(2)", "Name")]
    [InlineData("""{ "name": "a", "name": "b", "items": [] }""", "Things.json(2)", "name")]
    [InlineData("""{ "name": "a", "items": [], "attribute": "wood" }""", "Things.json(2)", "\"wood\" is none of ")]
    [InlineData("""{ "name": "a", "items": 1001 }""", "Things.json(2)", "Compare it with other rows")]
    [InlineData("""{ "name": "a", "items": [], "gift": "item 1001 * 3" }""", "Things.json(2)", "item 1001 * 3")]
    [InlineData("""{ "name": "a", "items": [], "gift": "item 1001 until 2026-13-01" }""", "Things.json(2)", "2026-13-01")]
    [InlineData("""{ "name": "a", "items": [1001, 77] }""", "Things.json[a].Items", "there is no 77 in Recipes/Items")]
    [InlineData("""{ "name": "a", "items": [], "picture": "gone" }""", "Things.json[a].Picture", "Sprites/gone.png")]
    [InlineData("""{ "name": "a", "items": [], "gift": "equipment 1001" }""", "Things.json[a].Gift", "equipment 1001")]
    public void A_slip_is_named(string row, string place, string what)
    {
        string problem = Assert.Single(Problems(row));
        Assert.StartsWith(place, problem);
        Assert.Contains(what, problem);
    }

    const string Rates = """
        { "id": 9, "kind": "normal", "name": "月見", "art": "a", "banner": "b", "steps": [{ "rates": [8000, 7200, 2000], "trades": [{ "id": 1, "count": 1, "price": "item 1001 x1", "name": "c" }] }] }
        """;
    const string Twice = """
        { "id": 9, "kind": "normal", "name": "月見", "art": "a", "banner": "b", "pickUps": [1004001, 1004001], "steps": [{ "rates": [8000, 1500, 500], "trades": [{ "id": 1, "count": 1, "price": "item 1001 x1", "name": "c" }] }] }
        """;
    const string OneTab = """{ "id": 200009, "name": "月見", "look": 2, "period": "week", "tabs": [{ "name": "a", "stages": [] }] }""";
    const string OneSkill = """{ "id": 1001001, "skills": [], "abilities": [] }""";
    const string Unfinishable =
        """{ "id": 9, "kind": "daily", "name": "月見", "missions": [{ "id": 99, "name": "だんご", "rewards": [] }] }""";

    [Theory]
    [InlineData(typeof(Gacha), Rates, "Things.json, 9 月見: The rates [8000, 7200, 2000]")]
    [InlineData(typeof(Gacha), Twice, "Things.json, 9 月見: 2 of its \"pickUps\" are 1004001")]
    [InlineData(typeof(GameEvent), OneTab, "Things.json, 200009 月見: An event of the kind Story needs 3 \"tabs\", not 1")]
    [InlineData(typeof(CharacterSkills), OneSkill, "Things.json, 1001001 陽ノ瀬 あかり: She needs two EX skills")]
    [InlineData(typeof(MissionList), Unfinishable, "Things.json, 9 月見: 99 だんご: It needs 1 to 3 \"rewards\"")]
    public void An_impossible_row_is_refused_with_its_name(Type row, string text, string told)
    {
        MethodInfo parse = typeof(Tables).GetMethod(nameof(Tables.Parse), [typeof(string), typeof(Stream)])!;
        var error = Assert.Throws<TargetInvocationException>(() =>
            parse
                .MakeGenericMethod(row.MakeArrayType())
                .Invoke(null, ["Things.json", new MemoryStream(Encoding.UTF8.GetBytes($"[{text}]"))])
        );
        Assert.StartsWith(told, Assert.IsType<InvalidDataException>(error.InnerException).Message);
    }

    [Fact]
    public void A_sound_row_passes() =>
        Assert.Empty(Problems("""{ "name": "a", "items": [1001], "picture": "there", "gift": "sister 2001001", "attribute": "fire" }"""));
}
