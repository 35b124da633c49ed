namespace VEM.Widgets;

/// <summary>A text of any length in an area of fixed size. If the text is too long, the player can scroll it.</summary>
[FromTemplate]
public sealed class ScrollingText : Component
{
    const float Air = 12;

    ScrollArea area = null!;
    VEMTextLabel label = null!;

    public void SetText(string text)
    {
        label.SetText(text);
        LayOut();
    }

    /// <summary>Makes an object lower by the height that the text doesn't need.</summary>
    /// <param name="frame">The object to shrink: this one, or one on whose height this one's height depends.</param>
    /// <returns>By how much the object was shrunk.</returns>
    public float ShrinkToText(Place frame)
    {
        float spare = Spare;
        frame.Size -= new Vector2(0, spare);
        LayOut();
        return spare;
    }

    void LayOut()
    {
        area.Content.Place.Size = area.Content.Place.Size with { Y = MathF.Max(label.GetPreferredHeight(), area.Place.Size.Y) };
        area.VerticalPosition = 1;
    }

    /// <summary>The height that is missing to show the whole text.</summary>
    public float Lack => MathF.Max(0, label.GetPreferredHeight() - area.Place.Size.Y);

    /// <summary>The height that the text doesn't need, apart from a small margin.</summary>
    float Spare => MathF.Max(0, area.Place.Size.Y - label.GetPreferredHeight() - Air);
}
