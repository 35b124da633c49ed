namespace VEM.Widgets;

/// <summary>
/// Allows only letters and digits in the text field on its object, such as for ids, codes and passwords. Full-width characters, which
/// Japanese keyboards produce, are converted to half-width ones.
/// </summary>
public sealed class HalfWidthInput : Component
{
    protected override void Awake()
    {
        if (Object.Get<TextField>() is { } field)
            field.OnChange.Subscribe(text => field.Text = Clean(text));
    }

    public static string Clean(string text) => string.Concat(text.Select(ToHalfWidth).Where(char.IsAsciiLetterOrDigit));

    /// <summary>Converts a full-width character to ASCII. The characters from '！' to '～' are in the same order in ASCII.</summary>
    static char ToHalfWidth(char sign) => sign is >= '！' and <= '～' ? (char)(sign - '！' + '!') : sign;
}
