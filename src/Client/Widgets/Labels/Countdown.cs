namespace VEM.Widgets;

/// <summary>Counts down a time that the server has sent as "hours:minutes:seconds", and shows it in the same format.</summary>
public struct Countdown(VEMTextLabel label)
{
    int shown = -1;

    /// <summary>The remaining seconds. A float would be too inexact to subtract the time of one frame from many hours.</summary>
    public double Left { get; set; }

    /// <summary>Subtracts the seconds that have passed, down to 0. The label is only changed when its text changes.</summary>
    public void Tick(float seconds)
    {
        Left = Math.Max(0, Left - seconds);
        int whole = (int)Left;
        if (whole == shown)
            return;
        shown = whole;
        label.SetText($"{whole / 3600:00}:{whole / 60 % 60:00}:{whole % 60:00}");
    }

    /// <summary>Returns the seconds of a time such as "1:30:00". A part that is missing or isn't a number counts as 0.</summary>
    public static int Seconds(string text)
    {
        string[] parts = text.Split(':');
        return Part(0) * 3600 + Part(1) * 60 + Part(2);

        int Part(int index) => index < parts.Length && int.TryParse(parts[index], out int value) ? value : 0;
    }
}
