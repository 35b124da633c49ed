using System.Globalization;
using VEM.Server;

namespace VEM.Desktop;

/// <summary>The options of the command line.</summary>
sealed record PlayOptions
{
    public const string Help = """
        --start seasoned         a prepared player at rank 12, in a world of their own; --start new is the usual one
        --date 2027-01-12T12:00  lets the local server's clock run from there, in a copy of the world that is made anew at each start
        --data FOLDER            keeps the player's data there
        --world FILE             takes this world; with another --data the game plays as on a second device
        --settings FILE          plays on another server, and starts none
        --script FILE            plays by itself, by the steps in the file
        --debug-draw on          adds a draw of named characters to the gacha
        --build FOLDER           takes the finished content from there
        --make FILE              lets this content tool make the downloads meanwhile
        """;

    /// <summary>The folder with the finished content; empty if the program must find it.</summary>
    public string BuildFolder { get; init; } = "";

    /// <summary>The content tool if the downloads must still be made; otherwise null.</summary>
    public string? ContentTool { get; init; }

    /// <summary>The folder for the settings, the downloads and the local server's world.</summary>
    public string? Data { get; init; }

    /// <summary>
    /// The file with the local server's world. With the same file and a different <see cref="Data"/>, the game behaves like a second
    /// device. The first game must be closed.
    /// </summary>
    public string? World { get; init; }

    /// <summary>The state in which new accounts on the local server begin. Each start has its own world.</summary>
    public Start Start { get; init; }

    /// <summary>The local time at which the local server's clock begins; null for the system's clock.</summary>
    public DateTime? Date { get; init; }

    /// <summary>A file with the settings for another server; null to start one on this machine.</summary>
    public string? Settings { get; init; }

    /// <summary>A file with the steps of a <see cref="Automation.PlayScript"/>, for automatic checks.</summary>
    public string? Script { get; init; }

    /// <summary>Whether the gacha offers testers a draw of characters that they name.</summary>
    public bool AllowsDebugDraw { get; init; }

    public static PlayOptions Read(string[] args)
    {
        var options = new PlayOptions();
        for (int i = 0; i + 1 < args.Length; i += 2)
        {
            options = args[i] switch
            {
                "--build" => options with { BuildFolder = args[i + 1] },
                "--make" => options with { ContentTool = args[i + 1] },
                "--data" => options with { Data = args[i + 1] },
                "--world" => options with { World = args[i + 1] },
                "--start" => options with { Start = ReadStart(args[i + 1]) },
                "--date" => options with { Date = ReadDate(args[i + 1]) },
                "--settings" => options with { Settings = args[i + 1] },
                "--script" => options with { Script = args[i + 1] },
                "--debug-draw" => options with { AllowsDebugDraw = args[i + 1] == "on" },
                _ => throw new ArgumentException($"There is no option {args[i]}. These are known:\n{Help}"),
            };
        }
        return args.Length % 2 == 0 ? options : throw new ArgumentException($"{args[^1]} needs a value.");
    }

    static Start ReadStart(string text) =>
        text switch
        {
            "new" => Start.New,
            "seasoned" => Start.Seasoned,
            _ => throw new ArgumentException($"There is no start {text}. Known are new and seasoned."),
        };

    static DateTime ReadDate(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) && date.Year is >= 2000 and < 2038
            ? date
            : throw new ArgumentException($"{text} is no date such as 2027-01-02T10:00, from 2000 to 2037.");
}
