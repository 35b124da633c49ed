using System.Globalization;
using System.Text.RegularExpressions;

namespace VEM.Bench;

static partial class StartUp
{
    const int Runs = 7;

    /// <summary>Starts the program a few times, as it tells the time itself.</summary>
    /// <returns>Seconds of the run in the middle.</returns>
    public static double ToFirstPicture() =>
        Enumerable
            .Range(0, Runs)
            .Select(_ => double.Parse(FirstPicture().Match(Game.Play(["pause 0.1"])).Groups[1].Value, CultureInfo.InvariantCulture))
            .Order()
            .ElementAt(Runs / 2);

    [GeneratedRegex(@"First picture ([\d.]+) s")]
    private static partial Regex FirstPicture();
}
