using System.Diagnostics;
using System.Text;
using VEM.Harness;

namespace VEM.Bench;

/// <summary>Runs the game and the project's other programs. The game always starts as on a new computer.</summary>
static class Game
{
    /// <summary>The date at which every run starts, so that all of them have the same events. On this day the vote is open.</summary>
    const string Wednesday = "2026-04-01T12:00";

    /// <returns>What the program has printed.</returns>
    public static string Play(IEnumerable<string> steps)
    {
        string folder = Directory.CreateTempSubdirectory("pelloran").FullName;
        try
        {
            string script = Path.Combine(folder, "script");
            File.WriteAllLines(script, steps);
            return Run(
                new ProcessStartInfo("dotnet", [Path.Combine(Project.Build, "program", "game", "Pelloran.dll")]),
                ["--build", Project.Build, "--data", folder, "--start", "seasoned", "--date", Wednesday, "--script", script]
            );
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Prepares the start of another project's program, in the same build configuration as this one.</summary>
    public static ProcessStartInfo Beside(string project, string program)
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        return new ProcessStartInfo("dotnet", [Path.Combine(here.Parent!.Parent!.FullName, project, here.Name, program)]);
    }

    /// <summary>The log file with the output of all runs. It shows the progress of a long run, and is kept if the run fails.</summary>
    static readonly string log = NewLog();

    static string NewLog()
    {
        string file = Path.Combine(Project.Build, "bench.log");
        File.Delete(file);
        return file;
    }

    /// <exception cref="InvalidOperationException">The program has failed.</exception>
    public static string Run(ProcessStartInfo start, params string[] arguments)
    {
        Array.ForEach(arguments, start.ArgumentList.Add);
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        using Process program = Process.Start(start)!;
        Task<string> errors = program.StandardError.ReadToEndAsync();
        var said = new StringBuilder();
        while (program.StandardOutput.ReadLine() is { } line)
        {
            said.AppendLine(line);
            File.AppendAllText(log, line + Environment.NewLine);
        }
        program.WaitForExit();
        return program.ExitCode == 0
            ? $"{said}"
            : throw new InvalidOperationException($"{start.ArgumentList[0]} has failed:\n{errors.Result}");
    }
}
