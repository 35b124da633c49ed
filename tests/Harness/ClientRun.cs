using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Runs the client as in a new process, on an empty stage and a virtual clock, with the current content. Errors that nothing has handled
/// are thrown at its end.
/// </summary>
public sealed class ClientRun : IDisposable
{
    /// <summary>If a process uses more memory than this, the garbage collector runs before a test.</summary>
    const long Much = 600 << 20;

    static ClientRun() => NativeHeap.Tune();

    public ClientRun()
    {
        SourceContent.Open();
        ClientStatics.Reset(Folder);
        ReturnMemory();
    }

    public VirtualHost Host { get; } = new();

    /// <summary>A new folder for the files of this run and the player's settings.</summary>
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

    /// <summary>
    /// Gives the memory of the previous test's pictures back to the system. The garbage collector doesn't know how large they are, and would
    /// keep gigabytes. This has to wait for the next test, because the client holds its pictures until then.
    /// </summary>
    static void ReturnMemory()
    {
        if (Environment.WorkingSet > Much)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        NativeHeap.ReturnHoles();
    }
}
