namespace VEM.Battle;

/// <summary>A number that may be set in every frame: its text is made only when it has changed.</summary>
public sealed class CountLabel : Label
{
    int? shown;

    public string Format { get; set; } = "{0}";

    public void Show(int count)
    {
        if (shown != count)
            (shown, Text) = (count, string.Format(Format, count));
    }
}
