using System.Globalization;
using VEM.Server;

namespace VEM.Desktop;

/// <summary>What the command line says.</summary>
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

    /// <summary>The folder with the finished content; empty for the program's own.</summary>
    public string Build { get; init; } = "";

    /// <summary>The content tool, when it still has downloads to make.</summary>
    public string? ContentTool { get; init; }

    /// <summary>Where settings, downloads and the local server's world are kept.</summary>
    public string? Data { get; init; }

    /// <summary>
    /// The file with the local server's world. With the same one and other <see cref="Data"/> the game plays as on a second
    /// device, when the first one is closed.
    /// </summary>
    public string? World { get; init; }

    /// <summary>What the local server's accounts begin with. Each start has a world of its own.</summary>
    public Start Start { get; init; }

    /// <summary>The local time from which the local server's clock runs; without it, it is the system's.</summary>
    public DateTime? Date { get; init; }

    /// <summary>A file with the settings of a server elsewhere; without it one is started on this machine.</summary>
    public string? Settings { get; init; }

    /// <summary>For checks: a file with the steps of a <see cref="Automation.PlayScript"/>.</summary>
    public string? Script { get; init; }

    /// <summary>For testers: the gacha offers a draw of named characters.</summary>
    public bool AllowsDebugDraw { get; init; }

    public static PlayOptions Read(string[] args)
    {
        var options = new PlayOptions();
        for (int i = 0; i + 1 < args.Length; i += 2)
        {
            options = args[i] switch
            {
                "--build" => options with { Build = args[i + 1] },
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
