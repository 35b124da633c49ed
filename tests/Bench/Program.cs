using System.Diagnostics;
using VEM.Bench;

// Measures what players notice, such as waiting times, and prints each value beside its limit. A value over its limit doesn't count as an
// error.
Trace.Listeners.Clear();
switch (args)
{
    case []:
        Download();
        Report.Line("start of the process to the first picture", StartUp.ToFirstPicture(), 500);
        Report.Line("a tap to the next screen, content loaded", ScreenChange.Measure(), 150);
        BattleRules.Measure();
        Tour.Take(only: "");
        // Keep this last: a window in this process reserves one processor, which later measurements would lack.
        BareSkia.Compare();
        return 0;
    case ["tour"] or ["tour", _]:
        Tour.Take(only: args.ElementAtOrDefault(1) ?? "");
        return 0;
    case ["battle"]:
        BattleRules.Measure();
        return 0;
    case ["download"]:
        Download();
        return 0;
    case ["content"]:
        Report.Line($"all content made from nothing, {Environment.ProcessorCount} cores", FinishedContent.FromNothing(), 150, "s");
        return 0;
    default:
        Console.Error.WriteLine("./bench [tour [FILE] | battle | download | content]");
        return 2;
}

static void Download()
{
    (string Name, double Size)[] folders = FinishedContent.Download();
    string largest = string.Join(", ", folders.Take(5).Select(folder => $"{folder.Name} {folder.Size:0}"));
    Report.Line($"the download ({largest})", folders.Sum(folder => folder.Size), 145, "MB");
}
