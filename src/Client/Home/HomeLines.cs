using System.Globalization;

namespace VEM.Home;

/// <summary>The words of what is said on the home screen: a table of each character's lines by the voice's number.</summary>
public sealed record HomeLines(Dictionary<string, Dictionary<string, string>> lines)
{
    public const string Path = "Assets/AssetBundles/Home/Lines.asset";

    /// <param name="voice">A voice's path or name, such as vo_c1001001_0041.</param>
    /// <returns>Empty for a voice without words.</returns>
    public string WordsOf(string voice)
    {
        string[] parts = System.IO.Path.GetFileNameWithoutExtension(voice).Split('_');
        if (parts is not [_, { Length: > 1 } speaker, var number] || !int.TryParse(number, CultureInfo.InvariantCulture, out int line))
            return "";
        return lines.GetValueOrDefault(speaker[1..])?.GetValueOrDefault($"{line}") ?? "";
    }
}

/// <summary>A line that is ready to be spoken.</summary>
public sealed record SpokenLine(SoundClip Voice, string Words)
{
    /// <summary>How long its words have to stand: the voices say less than the balloons.</summary>
    public TimeSpan ReadingTime => Words.Length == 0 ? TimeSpan.Zero : TimeSpan.FromSeconds(1 + Words.Length * 0.1);
}
