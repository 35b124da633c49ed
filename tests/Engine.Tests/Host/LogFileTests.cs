/*
 * Checks the log file of the game: how it makes way for the next run's, how it limits its size and
 * its repetitions, and that it does without a file if need be. Each test writes into a temporary
 * folder of its own, which Dispose deletes after the logs are closed.
 */
using System.Diagnostics;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class LogFileTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    string Log => Path.Combine(folder.FullName, "log.txt");
    string Old => Path.Combine(folder.FullName, "log.old.txt");

    /// <summary>Reads a log file as an editor does while the game is writing it.</summary>
    static string[] Lines(string file)
    {
        // Sharing for writing and deleting is needed on Windows, where the file could not be
        // opened otherwise while a log holds it.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return new StreamReader(stream).ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
    }

    [Fact]
    public void The_last_runs_log_is_kept_beside_the_new_one_even_while_its_game_still_runs()
    {
        using var first = new LogFile(Log);
        first.TraceEvent(null, "", TraceEventType.Error, 0, "雪");
        // Opening the same path again moves the first log aside. The first keeps writing to its
        // own file, now under the old name.
        using var second = new LogFile(Log);
        second.WriteLine("started");
        first.WriteLine("still there");

        string[] before = Lines(Old);
        Assert.EndsWith(" Error: 雪", before[0]);
        Assert.EndsWith(" still there", before[1]);
        Assert.EndsWith(" started", Assert.Single(Lines(Log)));
    }

    [Fact]
    public void It_stays_small_and_keeps_what_came_last()
    {
        using var log = new LogFile(Log);
        // This writes 5 million characters, while both files together may take no more than 2 MiB.
        for (int i = 0; i < 50; i++)
            log.WriteLine(new string((char)('0' + i), 100_000));
        log.WriteLine("the last");
        Assert.EndsWith("the last", Lines(Log)[^1]);
        Assert.InRange(folder.GetFiles().Sum(file => file.Length), 1_000_000, 2 << 20);
    }

    [Fact]
    public void An_error_in_every_frame_hides_no_other()
    {
        using var log = new LogFile(Log);
        log.WriteLine("the cause");
        for (int i = 0; i < 1000; i++)
            log.WriteLine("its consequence");
        log.WriteLine("another");
        // The first and the last line count for two, which leaves ten for the thousand repeats.
        Assert.Equal(12, Lines(Log).Length);
    }

    [Fact]
    public void Without_a_writable_folder_the_game_goes_on_without_a_log()
    {
        // A file stands where the folder should be, so no log can be created there. The test
        // passes if nothing throws.
        File.WriteAllText(Log, "");
        using var log = new LogFile(Path.Combine(Log, "log.txt"));
        log.WriteLine("lost");
    }

    public void Dispose() => folder.Delete(recursive: true);
}
