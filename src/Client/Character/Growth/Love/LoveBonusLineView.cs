namespace VEM.Character;

/// <summary>One bonus of a love level, with an icon for its kind in front.</summary>
[FromTemplate]
public sealed class LoveBonusLineView : Component
{
    VEMTextLabel label = null!;

    /// <param name="text">Null hides the line.</param>
    public void UpdateView(string? text)
    {
        Object.SetActive(text is not null);
        label.SetText(text ?? "");
    }
}
