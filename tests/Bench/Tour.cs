using VEM.Automation;
using VEM.Harness;

namespace VEM.Bench;

/// <summary>
/// Plays the real program as a player does: from the title through the download to home, then three times through all screens that
/// the files of <c>tests/Bench/Tour</c> lead to.
/// </summary>
static class Tour
{
    const string Measure = "measure ";

    /// <summary>The prefix for the frames on the way to a place. They only count in the search for the slowest frame.</summary>
    const string Way = "the way to ";

    const string Slowest = "the slowest frame while the player can act";
    const double LongestFrame = 50;

    /// <summary>
    /// The number of megabytes by which two measurements can differ by chance, because of the heaps of the runtime and of the graphics
    /// driver.
    /// </summary>
    const double MemoryNoise = 10;

    /// <summary>
    /// The steps that measure the memory. First, the window is minimised for a minute, so that the game frees its caches. The warehouse is
    /// open instead of the home screen, where the characters change, and with them the sizes of the pictures.
    /// </summary>
    static readonly string[] settled =
    [
        "open Warehouse",
        "close",
        "minimise",
        "pause 65",
        "restore",
        "pause 5",
        "memory",
        "open Home",
        "close",
    ];

    /// <param name="only">Plays only the files whose names contain this text; "" plays all files.</param>
    public static void Take(string only)
    {
        string[] files = [.. Directory.GetFiles(Path.Combine(Project.Root, "tests", "Bench", "Tour"), $"*{only}*.txt").Order()];
        string[] Round(Func<string, string[]> measure) => [.. files.SelectMany(file => StepsOf(file, measure))];
        string[] first = ["wait TapStart", .. Stand("the title"), "home", "memory", $"frames {Way}home", .. Round(Stand)];
        // Play a battle at the end, because it takes the most memory.
        var battle = files.Where(file => file.EndsWith("Battle.txt")).SelectMany(file => StepsOf(file, Arrive));
        // Play a third round to measure the server: the first answer to a request is always slow, and the second one can be slow by chance.
        string[] last = [.. Round(Arrive), .. battle, .. settled, "answers"];
        string[] end = [.. settled, $"frames {Way}the end"];
        string said = Game.Play([.. first, .. end, .. Round(Stand), .. end, .. last]);
        FrameTime[][] tours = [Measurement.Of<FrameTime>(said)];
        if (FirstVisits(tours[0]).Any(place => place.Slowest > LongestFrame))
            tours = [.. tours, .. SecondChance([.. first, .. end])];
        ReportFrames(tours);
        ReportMemory(Measurement.Of<MemoryUse>(said));
        if (Measurement.Of<BattleStart>(said) is { Length: > 0 } starts)
            Report.Line("the start button to the battle's first picture", starts.Max(start => start.Time), 1000);
        AnswerTime answer = Measurement.Of<AnswerTime>(said).Single();
        if (answer.Time == 0)
            throw new InvalidOperationException("The tour has measured no answers.");
        Report.Line($"the local server's slowest answer, there and back ({answer.Path})", answer.Time, 10);
    }

    /// <summary>Measures the first visits again in a new process. Returns nothing if this process fails.</summary>
    static FrameTime[][] SecondChance(string[] steps)
    {
        try
        {
            return [Measurement.Of<FrameTime>(Game.Play(steps))];
        }
        catch (InvalidOperationException error)
        {
            Console.WriteLine(error.Message);
            return [];
        }
    }

    /// <param name="measure">Returns the steps that measure the place with this name.</param>
    static IEnumerable<string> StepsOf(string file, Func<string, string[]> measure) =>
        [
            .. File.ReadLines(file).SelectMany(step => step.StartsWith(Measure) ? measure(step[Measure.Length..]) : [step]),
            "close",
            "open Home",
            "close",
        ];

    static string[] Arrive(string place) => ["pause 1", $"frames {Way}{place}"];

    static string[] Stand(string place) => [.. Arrive(place), "pause 2", $"frames {place}"];

    static void ReportFrames(FrameTime[][] tours)
    {
        FrameTime[] all = [.. tours.SelectMany(tour => tour)];
        if (all.Length == 0 || all.Any(place => place.Count == 0))
            throw new InvalidOperationException("The tour has measured no frames.");
        foreach (var place in all.Where(each => !each.Place.StartsWith(Way)).GroupBy(each => each.Place))
        {
            FrameTime best = place.MinBy(each => each.Usual)!;
            Report.Line($"a frame of {place.Key} ({best.Work:0.0} ms of all processors' time)", best.Usual, 16);
        }
        // The first visit to a screen takes longer, because its code and its shaders are still being compiled.
        ReportSlowest("first visit", tours.SelectMany(FirstVisits));
        ReportSlowest("later visits", tours.SelectMany(tour => tour.Except(FirstVisits(tour))));
    }

    static IEnumerable<FrameTime> FirstVisits(FrameTime[] tour) => tour.DistinctBy(each => each.Place);

    /// <summary>
    /// Reports the slowest frames. Only the best visit to each place counts, because a virtual machine can stop the game for a moment at
    /// any time.
    /// </summary>
    static void ReportSlowest(string visit, IEnumerable<FrameTime> visits)
    {
        IEnumerable<FrameTime> best = visits.GroupBy(each => each.Place).Select(place => place.MinBy(each => each.Slowest)!);
        foreach ((int rank, FrameTime slow) in best.OrderByDescending(each => each.Slowest).Index())
        {
            if (rank == 0 || slow.Slowest > LongestFrame)
                Report.Line($"{Slowest}, {visit} ({slow.Place}: {slow.Why})", slow.Slowest, LongestFrame);
        }
    }

    static void ReportMemory(MemoryUse[] memory)
    {
        Report.Line("resident memory at home, after the road from the title", memory[0].Now, 600, "MB");
        Report.Line("resident memory at its highest", memory[^1].Most, 600, "MB");
        Report.Line(
            $"more memory after the second tour than after the first (all tours: {string.Join(", ", memory.Skip(1).Select(each => each.Now))} MB)",
            memory[2].Now - memory[1].Now,
            MemoryNoise,
            "MB"
        );
    }
}
