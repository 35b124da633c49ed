/*
 * Builds a Score from lines of text, each of which is understood by its first word. Join first
 * merges continued lines, then Read passes each line to a setting, a track, a list of sections or
 * a part of the current section. Order matters: tracks and sections have to be read before the
 * lines that name them, and a section's chords before its parts, whose bars are checked against
 * them.
 */
using System.Globalization;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Reads a <c>.score</c> file. The format is described in <c>content/Recipes/Sounds/README.md</c>.</summary>
sealed class ScoreReader
{
    static readonly Dictionary<string, Action<Score, double>> settings = new()
    {
        ["tempo"] = (score, value) => score.Tempo = value,
        ["beats"] = (score, value) => score.Beats = value,
        ["swing"] = (score, value) => score.Swing = value,
        ["loudness"] = (score, value) => score.Loudness = value,
        ["room"] = (score, value) => score.Room = value,
    };

    /// <summary>
    /// The setting "from" is missing here because its value is a pitch such as g3, not a number.
    /// "voices" drops any fraction.
    /// </summary>
    static readonly Dictionary<string, Action<Track, double>> trackSettings = new()
    {
        ["gain"] = (track, value) => track.Gain = value,
        ["pan"] = (track, value) => track.Pan = value,
        ["wide"] = (track, value) => track.Wide = value,
        ["room"] = (track, value) => track.Room = value,
        ["chorus"] = (track, value) => track.Chorus = value,
        ["voices"] = (track, value) => track.Voices = (int)value,
        ["hold"] = (track, value) => track.Hold = value,
        ["strum"] = (track, value) => track.Strum = value,
    };

    readonly Score score = new();
    readonly string name;
    /// <summary>
    /// The section that part lines belong to, until the next "section" line. It is null before the
    /// first one.
    /// </summary>
    Section? section;
    int number;

    ScoreReader(string name) => this.name = name;

    /// <exception cref="FormatException">Its message names the wrong line.</exception>
    public static Score Read(string name, IEnumerable<string> lines)
    {
        var reader = new ScoreReader(name);
        foreach (string line in Join(lines))
            reader.Read(line);
        return reader.score;
    }

    // A line that begins with a space continues the previous one. Empty lines stay, so that messages show the right line numbers.
    static List<string> Join(IEnumerable<string> lines)
    {
        var joined = new List<string>();
        // The index of the last line with content, to which continuations are added even after
        // empty lines or comments. Each continuation leaves an empty entry, so an error in it is
        // reported with the number of the line it continues.
        int last = 0;
        foreach (string line in lines)
        {
            if (line.Length > 0 && line[0] == ' ' && line.Trim().Length > 0 && joined.Count > 0)
            {
                joined[last] += " " + line.Trim();
                joined.Add("");
                continue;
            }
            joined.Add(line.StartsWith('#') ? "" : line.Trim());
            if (joined[^1].Length > 0)
                last = joined.Count - 1;
        }
        return joined;
    }

    /// <summary>
    /// Words with a fixed meaning are tried before track names, so a track called "room" could not
    /// have a part. An intro's key always has one underscore in front: "intro" becomes "_intro",
    /// and "_night" stays as it is.
    /// </summary>
    void Read(string line)
    {
        number++;
        if (line.Length == 0)
            return;
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string[] rest = words[1..];
        if (settings.TryGetValue(words[0], out Action<Score, double>? set))
            set(score, Number(rest[0]));
        else if (words[0] == "title")
            score.Title = string.Join(' ', rest);
        else if (words[0] == "built-in")
            score.IsBuiltIn = true;
        else if (words[0] == "track")
            score.Tracks.Add(ReadTrack(rest));
        else if (words[0] == "section")
            score.Sections.Add(rest[0], section = new Section { Name = rest[0] });
        else if (words[0] == "loop")
            score.Loop = Known(rest);
        else if (words[0] == "once")
            score.Once = Known(rest);
        else if (words[0] == "intro" || words[0][0] == '_')
            score.Intros.Add('_' + words[0].TrimStart('_'), Known(rest));
        else
            ReadPart(words[0], rest);
    }

    /// <summary>
    /// Only sections above this line are known, so "loop", "once" and the intros come after the
    /// sections they name.
    /// </summary>
    string[] Known(string[] sections) =>
        sections.All(score.Sections.ContainsKey) ? sections : throw Wrong("names a section that is not there");

    Track ReadTrack(string[] words)
    {
        var track = new Track { Name = words[0], Instrument = words[1] };
        for (int i = 2; i + 1 < words.Length; i += 2)
        {
            if (words[i] == "from")
                track.From = Pitch.TryRead(words[i + 1], out int pitch) ? pitch : throw Wrong($"has no pitch {words[i + 1]}");
            else if (trackSettings.TryGetValue(words[i], out Action<Track, double>? set))
                set(track, Number(words[i + 1]));
            else
                throw Wrong($"has an unknown setting {words[i]}");
        }
        return track;
    }

    void ReadPart(string who, string[] tokens)
    {
        if (section == null)
            throw Wrong($"has an unknown word {who}");
        // Bars are expanded from left to right, so several "%" in a row all repeat the same bar. A
        // lone "%" copies the previous bar with its strengths; with a new strength before it, the
        // old marks are left out, as they would override the new one.
        string[][] bars = [.. string.Join(' ', tokens).Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        for (int i = 0; i < bars.Length; i++)
        {
            // Repeats the previous bar, perhaps with another strength.
            if (bars[i] is [.., "%"] && i > 0)
                bars[i] = [.. bars[i][..^1], .. bars[i].Length == 1 ? bars[i - 1] : bars[i - 1].Where(token => token[0] != '<')];
            else if (bars[i].Length == 0)
                throw Wrong($"has an empty bar {i + 1}");
        }
        // A part's bars must fit into the section a whole number of times, because Performer
        // repeats them: 8 bars of chords allow 1, 2, 4 or 8 bars, but not 3.
        if (who == "chords")
            section.Chords = bars;
        else if (section.Chords.Length % bars.Length != 0)
            throw Wrong($"has {bars.Length} bars where the section has {section.Chords.Length}");
        else
            section.Lines.Add(score.Tracks.Find(track => track.Name == who) ?? throw Wrong($"names no track: {who}"), bars);
    }

    /// <summary>
    /// The invariant culture makes the point the decimal sign, whatever the computer's language.
    /// </summary>
    double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double value) ? value : throw Wrong($"has no number {text}");

    FormatException Wrong(string what) => new($"{name}, line {number} {what}.");
}
