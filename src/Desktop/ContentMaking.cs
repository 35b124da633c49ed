using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using VEM.Core;

namespace VEM.Desktop;

/// <summary>Runs the content tool beside the game, and reads from its lines how far it is.</summary>
sealed partial class ContentMaking : IContentMaking, IDisposable
{
    /// <summary>The tool tells of every progress; one that is silent for so long hangs.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    readonly Process tool;

    public ContentMaking(string program)
    {
        ProcessStartInfo run = Run(program);
        run.RedirectStandardOutput = run.RedirectStandardError = true;
        tool = Process.Start(run)!;
        tool.ErrorDataReceived += (_, problem) =>
        {
            if (problem.Data is { } line)
                Trace.WriteLine(line);
        };
        tool.BeginErrorReadLine();
        // The game needs its frames more.
        tool.PriorityClass = ProcessPriorityClass.BelowNormal;
        Done = Task.Run(Follow);
    }

    /// <summary>The program that runs this one. Editors don't always have it on their path.</summary>
    static string DotNet =>
        Path.GetFullPath(
            Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", OperatingSystem.IsWindows() ? "dotnet.exe" : "dotnet")
        );

    /// <summary>A run of the tool for the project in which it stands.</summary>
    public static ProcessStartInfo Run(string program, params string[] what) =>
        new(DotNet, [Path.GetFullPath(program), .. what]) { WorkingDirectory = Path.GetDirectoryName(Path.GetFullPath(program)) };

    public float Part { get; private set; }
    public Task<bool> Done { get; }

    async Task<bool> Follow()
    {
        try
        {
            while (await tool.StandardOutput.ReadLineAsync().WaitAsync(patience) is { } line)
            {
                if (Count().Match(line) is { Success: true } count)
                    Part = float.Parse(count.Groups[1].Value) / float.Parse(count.Groups[2].Value);
            }
            await tool.WaitForExitAsync();
            // One says that some sources are faulty, and has named them; everything else is there.
            return tool.ExitCode is 0 or 1;
        }
        catch (TimeoutException)
        {
            Trace.TraceError("The content tool hangs.");
            tool.Kill();
            return false;
        }
    }

    [GeneratedRegex(@"(\d+) of (\d+)")]
    private static partial Regex Count();

    /// <summary>What is made already stays; the next start goes on from there.</summary>
    public void Dispose()
    {
        if (!tool.HasExited)
            tool.Kill();
        tool.Dispose();
    }
}
