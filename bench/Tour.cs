using System.Globalization;
using System.Text.RegularExpressions;
using VEM.Harness;

namespace VEM.Bench;

/// <summary>
/// Plays the real program as a player does: from the title through the download to home, then three times through all screens that
/// the files of <c>bench/Tour</c> lead to.
/// </summary>
static partial class Tour
{
    const string Measure = "measure ";

    /// <summary>Frames between two measured places bear this name; only the slowest of them counts.</summary>
    const string Way = "the way to ";

    const string Slowest = "the slowest frame while the player can act";
    const double LongestFrame = 50;

    /// <summary>What the heaps of the runtime and of the graphics driver differ by from one moment to the next.</summary>
    const double MemoryNoise = 10;

    /// <summary>Seconds until pictures that rest for their next use have gone: which of them do so differs from one tour to the next.</summary>
    const int Settling = 65;

    /// <summary>Not at home, where other visitors stand each time, whose pictures differ by several megabytes.</summary>
    static readonly string[] settled = ["open Warehouse", "close", $"pause {Settling}", "memory", "open Home", "close"];

    /// <param name="only">A part of the name of the files to be played.</param>
    public static void Take(string only)
    {
        string[] files = [.. Directory.GetFiles(Path.Combine(Project.Root, "bench", "Tour"), $"*{only}*.txt").Order()];
        string[] Round(Func<string, string[]> measure) => [.. files.SelectMany(file => StepsOf(file, measure)), .. settled];
        string[] full = [.. Round(Stand), $"frames {Way}the end"];
        // Most requests are sent once in a round. The first answer is always slow, and one more may be by chance.
        string[] quick = [.. Round(_ => ["pause 1"]), "answers"];
        string said = Game.Play([
            "wait TapStart",
            .. Stand("the title"),
            "home",
            "memory",
            $"frames {Way}home",
            .. full,
            .. full,
            .. quick,
        ]);
        ReportFrames(Frames().Matches(said));
        ReportMemory(Memory().Matches(said));
        if (BattleStart().Matches(said) is { Count: > 0 } starts)
            Report.Line("the start button to the battle's first picture", starts.Max(start => Number(start, "time")), 1000);
        Match answer = Answer().Match(said);
        Report.Line($"the local server's slowest answer, there and back ({answer.Groups["what"]})", Number(answer, "time"), 10);
    }

    /// <param name="measure">The steps that measure a place.</param>
    static IEnumerable<string> StepsOf(string file, Func<string, string[]> measure) =>
        [
            .. File.ReadLines(file).SelectMany(step => step.StartsWith(Measure) ? measure(step[Measure.Length..]) : [step]),
            "close",
            "open Home",
            "close",
        ];

    static string[] Stand(string place) => ["pause 1", $"frames {Way}{place}", "pause 2", $"frames {place}"];

    static void ReportFrames(MatchCollection frames)
    {
        static string Place(Match line) => line.Groups["what"].Value;
        foreach (IGrouping<string, Match> place in frames.Where(line => !Place(line).StartsWith(Way)).GroupBy(Place))
        {
            Match best = place.MinBy(line => Number(line, "usual"))!;
            Report.Line($"a frame of {place.Key} ({best.Groups["work"]} ms of all processors' time)", Number(best, "usual"), 16);
        }
        // The first sight of a screen also pays for translating its code and its shaders.
        ILookup<bool, Match> isFirst = frames.ToLookup(line => frames.First(other => Place(other) == Place(line)) == line);
        foreach (IGrouping<bool, Match> visits in isFirst)
        {
            string visit = visits.Key ? "first" : "second";
            foreach ((int rank, Match slow) in visits.OrderByDescending(line => Number(line, "slowest")).Index())
            {
                if (rank == 0 || Number(slow, "slowest") > LongestFrame)
                    Report.Line($"{Slowest}, {visit} visit ({Place(slow)}: {slow.Groups["why"]})", Number(slow, "slowest"), LongestFrame);
            }
        }
    }

    static void ReportMemory(MatchCollection memory)
    {
        double[] resident = [.. memory.Select(line => Number(line, "now"))];
        Report.Line("resident memory at home, after the road from the title", resident[0], 600, "MB");
        Report.Line("resident memory at its highest", Number(memory[^1], "most"), 600, "MB");
        string tours = string.Join(", ", resident.Skip(1));
        Report.Line(
            $"more memory after the second tour than after the first (all tours: {tours} MB)",
            resident[2] - resident[1],
            MemoryNoise,
            "MB"
        );
    }

    static double Number(Match line, string name) => double.Parse(line.Groups[name].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(
        @"^Frames (?<what>.*): (?<usual>[\d.]+) ms, slowest \D+(?<slowest>[\d.]+) ms \((?<why>.*)\), processors (?<work>[\d.]+) ms",
        RegexOptions.Multiline
    )]
    private static partial Regex Frames();

    [GeneratedRegex(@"^Memory .*: (?<now>\d+) MB, at most (?<most>\d+) MB", RegexOptions.Multiline)]
    private static partial Regex Memory();

    [GeneratedRegex(@"^Battle begins after (?<time>\d+) ms", RegexOptions.Multiline)]
    private static partial Regex BattleStart();

    [GeneratedRegex(@"^Answers: (?<time>[\d.]+) ms for (?<what>\S+)", RegexOptions.Multiline)]
    private static partial Regex Answer();
}
