/*
 * Checks that the built-in tables load through MasterDataManager and which texts
 * LocalDataConverter accepts or refuses.
 */
namespace VEM.Tests;

public sealed class MasterDataTests : ClientTestBase
{
    [Fact]
    public void The_built_in_tables_can_be_read()
    {
        var tables = Root.Add<MasterDataManager>();
        Host.Step();
        int[] attributes = [1, 2, 3, 4, 5, 9];
        Assert.All(attributes, attribute => Assert.NotEmpty(tables.UnisonEffectData[attribute].Path));
        // Each attribute has a second entry six places further on: 1 has 7, and 9 has 15.
        Assert.All(attributes, attribute => Assert.NotEmpty(tables.UnisonEffectData[attribute + 6].Path));
        Assert.Equal("SE_2001", tables.SeData[2001].Name);
        Assert.NotEmpty(tables.EffectData);
        Assert.NotEmpty(tables.ExEffectData);
    }

    [Fact]
    public void Fields_may_hold_any_sign_but_a_comma()
    {
        // Quotes and backslashes stay as they are, "007" reads as 7, and the surplus fourth field
        // of the last row does no harm.
        var sounds = LocalDataConverter.Read<SeData>("Id,Name,Note\r\n007,a \"b\" \\c,x\r\n8,d,y,z\r\n", sound => sound.Id);
        Assert.Equal(["7 a \"b\" \\c", "8 d"], sounds.Values.Select(sound => $"{sound.Id} {sound.Name}"));
    }

    /// <summary>
    /// In turn: a row with too few fields, an id that occurs twice, and an id that isn't a number.
    /// </summary>
    [Theory]
    [InlineData("Id,Name\n1,a\n2")]
    [InlineData("Id,Name\n1,a\n1,b")]
    [InlineData("Id,Name\none,a")]
    public void A_wrong_table_is_refused(string table) =>
        Assert.ThrowsAny<Exception>(() => LocalDataConverter.Read<SeData>(table, sound => sound.Id));
}
