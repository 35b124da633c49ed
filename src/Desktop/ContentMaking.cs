using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using VEM.Core;

namespace VEM.Desktop;

/// <summary>Runs the content tool beside the game, and reads its progress from its output.</summary>
sealed partial class ContentMaking : IContentMaking, IDisposable
{
    /// <summary>The tool reports its progress all the time. If it is silent for this long, it hangs.</summary>
    static readonly TimeSpan silenceTimeout = TimeSpan.FromMinutes(3);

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
        try
        {
            // The game's frames are more urgent than the tool.
            tool.PriorityClass = ProcessPriorityClass.BelowNormal;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException)
        {
            // The tool has already ended, or the whole game runs at an even lower priority, which it may not raise.
        }
        Done = Task.Run(Follow);
    }

    /// <summary>The program that runs this game. Editors don't always have it on their path.</summary>
    static string DotNet =>
        Path.GetFullPath(
            Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", OperatingSystem.IsWindows() ? "dotnet.exe" : "dotnet")
        );

    /// <summary>Returns how to run the tool for the project to which it belongs.</summary>
    public static ProcessStartInfo Run(string program, params string[] what) =>
        new(DotNet, [Path.GetFullPath(program), .. what]) { WorkingDirectory = Path.GetDirectoryName(Path.GetFullPath(program)) };

    public float Part { get; private set; }
    public Task<bool> Done { get; }

    async Task<bool> Follow()
    {
        try
        {
            while (await tool.StandardOutput.ReadLineAsync().WaitAsync(silenceTimeout) is { } line)
            {
                if (Count().Match(line) is { Success: true } count)
                    Part = float.Parse(count.Groups[1].Value) / float.Parse(count.Groups[2].Value);
            }
            await tool.WaitForExitAsync();
            // The exit code 1 means that some sources are faulty. The tool has reported them, and has made everything else.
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

    /// <summary>Stops the tool. What it has already made is kept, and the next start continues from there.</summary>
    public void Dispose()
    {
        if (!tool.HasExited)
            tool.Kill();
        tool.Dispose();
    }
}
