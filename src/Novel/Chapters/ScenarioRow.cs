using System.Globalization;

namespace VEM.Novel;

/// <summary>One line of a chapter: <c>/command word word option=value: text</c>. Lines of dialogue have no command.</summary>
public sealed class ScenarioRow
{
    /// <summary>The <see cref="Command"/> of dialogue, choices and labels.</summary>
    public const string Speech = "",
        Choice = "?",
        Mark = "*";

    static readonly string[] numbers = ["x", "y", "scale", "fade", "speed", "order"];
    static readonly string[] colors = ["color", "light"];
    static readonly string[] words = ["skin", "anim", "sub", "end", "layer", "name", "voice", "type", "picture"];

    readonly Dictionary<string, string> options = [];

    ScenarioRow(int line, int indent, string command, string head, string text)
    {
        Line = line;
        Indent = indent;
        Command = command;
        Text = text.Trim(' ').Replace('|', '\n');
        string[] all = head.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        Args = [.. all.Where(word => !word.Contains('='))];
        foreach (string[] pair in all.Where(word => word.Contains('=')).Select(word => word.Split('=', 2)))
            options[pair[0]] = pair[1];
    }

    public int Line { get; }
    public int Indent { get; }

    /// <summary>Including its prefix: <c>/bg</c>, <c>@texture</c>.</summary>
    public string Command { get; }
    public string[] Args { get; }
    public string Text { get; }

    public string Arg1 => Args.ElementAtOrDefault(0) ?? "";
    public string Arg2 => Args.ElementAtOrDefault(1) ?? "";

    /// <summary>Whether the row removes what its command usually adds.</summary>
    public bool IsOff => Arg1 == "off";

    public string Skin => this["skin"];
    public string SkeletonAnim => this["anim"];
    public string SkeletonSubAnim => this["sub"];
    public string AnimCompType => this["end"];
    public float AnimSpd => Number("speed") ?? 1;

    /// <returns>Empty if the option is missing.</returns>
    public string this[string option] => options.GetValueOrDefault(option, "");

    public float? Number(string option) => ToNumber(this[option]);

    public SKColor? Color(string option) => SKColor.TryParse(this[option], out SKColor color) ? color : null;

    /// <summary>The position for the row's object; null if none is specified.</summary>
    public Vector2? Position => Number("x") is null && Number("y") is null ? null : new Vector2(Number("x") ?? 0, Number("y") ?? 0);

    /// <summary>The options that are unknown or have an invalid value.</summary>
    public IEnumerable<string> BadOptions =>
        options.Keys.Where(key =>
            numbers.Contains(key) ? Number(key) is null
            : colors.Contains(key) ? Color(key) is null
            : !words.Contains(key)
        );

    public static float? ToNumber(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out float number) ? number : null;

    /// <returns>Null for an empty line or a comment.</returns>
    public static ScenarioRow? Parse(string source, int line)
    {
        string body = source.Trim();
        if (body.Length == 0 || body[0] == '#')
            return null;
        string command = body[0] switch
        {
            '/' or '@' => body.Split(' ', '\t', '　', ':')[0],
            '?' or '*' => body[..1],
            _ => Speech,
        };
        string[] halves = body[command.Length..].Split(':', 2);
        (string head, string text) =
            halves.Length == 2 ? (halves[0], halves[1])
            : command is Speech or Choice ? ("", halves[0])
            : (halves[0], "");
        return new ScenarioRow(line, source.Length - source.TrimStart().Length, command, head, text);
    }
}
