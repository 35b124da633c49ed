namespace VEM.Widgets;

/// <summary>Counts down what the server wrote as "hours:minutes:seconds", and shows it in the same form.</summary>
public struct Countdown(VEMTextLabel label)
{
    int shown = -1;

    public float Left { get; set; }

    /// <summary>Counts down to 0; the label is written only when its text changes.</summary>
    public void Tick(float seconds)
    {
        Left = Math.Max(0, Left - seconds);
        int whole = (int)Left;
        if (whole == shown)
            return;
        shown = whole;
        label.SetText($"{whole / 3600:00}:{whole / 60 % 60:00}:{whole % 60:00}");
    }

    /// <summary>A part that is no number, or is missing, counts as 0.</summary>
    public static int Seconds(string text)
    {
        string[] parts = text.Split(':');
        return Part(0) * 3600 + Part(1) * 60 + Part(2);

        int Part(int index) => index < parts.Length && int.TryParse(parts[index], out int value) ? value : 0;
    }
}
