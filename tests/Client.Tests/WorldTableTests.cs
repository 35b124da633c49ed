/*
 * Runs the server's table check against the main catalogue and fails with all problems it returns,
 * one per line.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class WorldTableTests
{
    [Fact]
    public void Every_id_and_picture_of_the_servers_tables_leads_somewhere()
    {
        using var run = new ClientRun();
        IReadOnlyList<string> problems = new TableCheck(Catalogue.Main!.Has).OfWorld();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
