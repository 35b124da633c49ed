namespace VEM.Server.Tests;

/// <summary>The server as a process of its own, for a test to kill. It prints its address.</summary>
static class KilledServer
{
    static async Task Main(string[] arguments)
    {
        await using GameServer server = await GameServer.Start(new ServerOptions { WorldFile = arguments[0], Start = Start.Seasoned });
        Console.WriteLine(server.Address);
        // It does not outlive a test that has broken off.
        await Console.In.ReadToEndAsync();
    }
}
