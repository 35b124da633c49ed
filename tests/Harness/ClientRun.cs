using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// The client as a new process has it, on an empty stage and a virtual clock, with the content as it stands now. Errors
/// that reach nobody are thrown at its end.
/// </summary>
public sealed class ClientRun : IDisposable
{
    public ClientRun()
    {
        SourceContent.Open();
        ClientStatics.Reset(Folder);
    }

    public VirtualHost Host { get; } = new();

    /// <summary>For the files of this run; the player's settings are in it too, and new.</summary>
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
