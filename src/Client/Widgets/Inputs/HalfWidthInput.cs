namespace VEM.Widgets;

/// <summary>
/// Keeps the text field on its object to letters and digits, as ids, codes and passwords have them. Full-width ones, which
/// Japanese keyboards give, become half-width.
/// </summary>
public sealed class HalfWidthInput : Component
{
    protected override void Awake()
    {
        if (Object.Get<TextField>() is { } field)
            field.OnChange.Subscribe(text => field.Text = Clean(text));
    }

    public static string Clean(string text) => string.Concat(text.Select(ToHalfWidth).Where(char.IsAsciiLetterOrDigit));

    /// <summary>The full-width forms of ASCII's signs stand in its order.</summary>
    static char ToHalfWidth(char sign) => sign is >= '！' and <= '～' ? (char)(sign - '！' + '!') : sign;
}
