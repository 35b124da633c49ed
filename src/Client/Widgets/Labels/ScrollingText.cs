namespace VEM.Widgets;

/// <summary>A text of any length in a fixed room: what does not fit is scrolled to.</summary>
[FromTemplate]
public sealed class ScrollingText : Component
{
    const float Air = 12;

    ScrollArea area = null!;
    VEMTextLabel label = null!;

    public void SetText(string text)
    {
        label.SetText(text);
        area.Content.Place.Size = area.Content.Place.Size with { Y = MathF.Max(label.GetPreferredHeight(), area.Place.Size.Y) };
        area.VerticalPosition = 1;
    }

    /// <summary>The height that its text lacks.</summary>
    public float Lack => MathF.Max(0, label.GetPreferredHeight() - area.Place.Size.Y);

    /// <summary>The height that its text leaves empty, but for a little air.</summary>
    public float Spare => MathF.Max(0, area.Place.Size.Y - label.GetPreferredHeight() - Air);
}
