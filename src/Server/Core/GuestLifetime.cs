using Microsoft.Extensions.Hosting;

namespace VEM.Server;

/// <summary>
/// The server is a guest in the game's process. A web host's usual lifetime would take Ctrl+C and the system's wish to end for
/// itself, and the game would stay behind without a server.
/// </summary>
sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken stop) => Task.CompletedTask;

    public Task StopAsync(CancellationToken stop) => Task.CompletedTask;
}
