namespace VEM.Core;

/// <summary>One text for each <see cref="TextType"/>, read from a table of lines like <c>CLOSE = 閉じる</c>.</summary>
public sealed class TextMaster
{
    readonly string[] data = new string[Enum.GetValues<TextType>().Length];

    /// <exception cref="FormatException">A line doesn't begin with the name of a text, or a text is missing.</exception>
    public TextMaster(string table)
    {
        foreach (string line in table.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = line.Split('=', 2, StringSplitOptions.TrimEntries);
            if (parts.Length != 2 || !Enum.TryParse(parts[0], out TextType type))
                throw new FormatException($"This line of the texts names none: {line}");
            data[(int)type] = parts[1];
        }
        int missing = Array.IndexOf(data, null);
        if (missing >= 0)
            throw new FormatException($"The text {(TextType)missing} is missing.");
    }

    public string this[TextType type] => data[(int)type];
}
