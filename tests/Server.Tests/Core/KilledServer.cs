namespace VEM.Server.Tests;

/// <summary>Runs the server in a process of its own, which a test can kill. The process prints the server's address.</summary>
static class KilledServer
{
    static async Task Main(string[] arguments)
    {
        await using GameServer server = await GameServer.Start(new ServerOptions { WorldFile = arguments[0], Start = Start.Seasoned });
        Console.WriteLine(server.Address);
        // Run until the input is closed, so that the process also ends if the test breaks off.
        await Console.In.ReadToEndAsync();
    }
}
