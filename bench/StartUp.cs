using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using VEM.Harness;

namespace VEM.Bench;

static partial class StartUp
{
    /// <summary>Starts the program a few times, as it tells the time itself.</summary>
    /// <returns>Seconds of the run in the middle.</returns>
    public static double ToFirstPicture()
    {
        string folder = Directory.CreateTempSubdirectory("pelloran").FullName;
        string script = Path.Combine(folder, "script");
        File.WriteAllText(script, "0 end");
        // Beside this program's folder, whatever the configuration.
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        string program = Path.Combine(here.Parent!.Parent!.FullName, "Desktop", here.Name, "Pelloran.dll");
        string[] arguments = [program, "--build", Project.Build, "--data", folder, "--script", script];
        var times = new List<double>();
        for (int i = 0; i < 7; i++)
        {
            var start = new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
            using Process game = Process.Start(start)!;
            game.ErrorDataReceived += (_, _) => { };
            game.BeginErrorReadLine();
            string said = game.StandardOutput.ReadToEnd();
            game.WaitForExit();
            times.Add(double.Parse(FirstPicture().Match(said).Groups[1].Value, CultureInfo.InvariantCulture));
        }
        Directory.Delete(folder, recursive: true);
        return times.Order().ElementAt(times.Count / 2);
    }

    [GeneratedRegex(@"First picture ([\d.]+) s")]
    private static partial Regex FirstPicture();
}
