using System.Buffers.Binary;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of worlds that somebody has prepared to harm whoever opens them: players exchange their save folders.</summary>
public sealed class StrangersWorldTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    string World => Path.Combine(folder.FullName, "world.db");

    void MakeWorld()
    {
        using var file = new WorldFile(World, 1);
        file.Write(1, "bag", "{}");
    }

    int Count()
    {
        using var file = new WorldFile(World, 1);
        return file.ReadAll().Count();
    }

    [Theory]
    [InlineData("DROP TABLE document; CREATE VIEW document AS WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i FROM n) SELECT i FROM n")]
    [InlineData("CREATE TRIGGER t AFTER INSERT ON document BEGIN DELETE FROM document; END")]
    [InlineData("DROP TABLE document; CREATE TABLE document (owner, name, text AS (zeroblob(1000000000)))")]
    [InlineData("DROP TABLE document; CREATE TABLE bookmarks (address)")]
    [InlineData("CREATE TABLE bookmarks (address CHECK (address LIKE '%a%a%a%b'))")]
    public void A_file_with_more_than_a_worlds_table_is_refused(string change)
    {
        MakeWorld();
        KeptWorld.Query(World, change);
        Assert.Throws<UnplayableWorldException>(() => new WorldFile(World, 1));
    }

    [Fact]
    public void A_world_with_the_statistics_of_a_tool_can_be_opened()
    {
        MakeWorld();
        KeptWorld.Query(World, "ANALYZE");
        Assert.Equal(1, Count());
    }

    [Theory]
    [InlineData(-24)]
    [InlineData(-4096)]
    [InlineData(0)]
    [InlineData(int.MaxValue)]
    public void A_log_with_an_impossible_page_size_is_ignored(int size)
    {
        MakeWorld();
        byte[] log = new byte[8192];
        BinaryPrimitives.WriteInt32BigEndian(log.AsSpan(8), size);
        BinaryPrimitives.WriteInt32BigEndian(log.AsSpan(32), 1);
        File.WriteAllBytes(World + "-wal", log);
        Assert.Equal(1, Count());
    }

    public void Dispose() => folder.Delete(recursive: true);
}
