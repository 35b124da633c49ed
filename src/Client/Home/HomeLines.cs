using System.Globalization;

namespace VEM.Home;

/// <summary>The texts of the voice lines on the home screen: for each character, a table from the line's number to its text.</summary>
public sealed record HomeLines(Dictionary<string, Dictionary<string, string>> lines)
{
    public const string Path = "Assets/AssetBundles/Home/Lines.asset";

    /// <param name="voice">The path or the name of a voice file, such as vo_c1001001_0041.</param>
    /// <returns>The text of the voice line; "" if it has none.</returns>
    public string WordsOf(string voice)
    {
        string[] parts = System.IO.Path.GetFileNameWithoutExtension(voice).Split('_');
        if (parts is not [_, { Length: > 1 } speaker, var number] || !int.TryParse(number, CultureInfo.InvariantCulture, out int line))
            return "";
        return lines.GetValueOrDefault(speaker[1..])?.GetValueOrDefault($"{line}") ?? "";
    }
}

/// <summary>A loaded voice line with its text.</summary>
public sealed record SpokenLine(SoundClip Voice, string Words)
{
    /// <summary>The minimum time for which the text is shown, because the voice can be shorter than the text.</summary>
    public TimeSpan ReadingTime => Words.Length == 0 ? TimeSpan.Zero : TimeSpan.FromSeconds(1 + Words.Length * 0.1);
}
