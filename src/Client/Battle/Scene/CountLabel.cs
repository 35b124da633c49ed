namespace VEM.Battle;

/// <summary>A number that can be set in every frame. Its text is only created when the number has changed.</summary>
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
