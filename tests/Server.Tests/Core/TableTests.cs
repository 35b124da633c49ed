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
    [InlineData("""{ "name": "a", "items": [], "attribute": "wood" }""", "Things.json(2)", "attribute")]
    [InlineData("""{ "name": "a", "items": [], "gift": "item 1001 * 3" }""", "Things.json(2)", "item 1001 * 3")]
    [InlineData("""{ "name": "a", "items": [], "gift": "item 1001 until 2026-13-01" }""", "Things.json(2)", "2026-13-01")]
    [InlineData("""{ "name": "a", "items": [1001, 77] }""", "Things.json[0].Items", "77")]
    [InlineData("""{ "name": "a", "items": [], "picture": "gone" }""", "Things.json[0].Picture", "Sprites/gone.png")]
    [InlineData("""{ "name": "a", "items": [], "gift": "equipment 1001" }""", "Things.json[0].Gift", "equipment 1001")]
    public void A_slip_is_named(string row, string place, string what)
    {
        string problem = Assert.Single(Problems(row));
        Assert.StartsWith(place, problem);
        Assert.Contains(what, problem);
    }

    [Fact]
    public void A_sound_row_passes() =>
        Assert.Empty(Problems("""{ "name": "a", "items": [1001], "picture": "there", "gift": "sister 2001001", "attribute": "fire" }"""));
}
