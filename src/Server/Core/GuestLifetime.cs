using Microsoft.Extensions.Hosting;

namespace VEM.Server;

/// <summary>
/// The server runs inside the game's process. A web host's usual lifetime would handle Ctrl+C and the system's shutdown signal
/// itself: the server would stop, and the game would go on without one.
/// </summary>
sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken stop) => Task.CompletedTask;

    public Task StopAsync(CancellationToken stop) => Task.CompletedTask;
}
