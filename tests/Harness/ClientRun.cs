using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Runs the client as in a new process, on an empty stage and a virtual clock, with the current content. Errors that nothing has handled
/// are thrown at its end.
/// </summary>
public sealed class ClientRun : IDisposable
{
    public ClientRun()
    {
        SourceContent.Open();
        ClientStatics.Reset(Folder);
    }

    public VirtualHost Host { get; } = new();

    /// <summary>A folder for the files of this run. It also contains the player's settings, which are new.</summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("pelloran").FullName;

    public void Dispose() => End(otherFaults: []);

    internal void End(IEnumerable<Exception> otherFaults)
    {
        Host.Dispose();
        AskedIndex.Save();
        ClientStatics.Reset(Folder);
        Directory.Delete(Folder, recursive: true);
        Exception[] faults = [.. otherFaults.Concat(Host.Faults).DistinctBy(fault => fault.Message)];
        if (faults.Length > 0)
            throw new AggregateException("Errors that reached nobody.", faults);
    }
}
