namespace VEM.Character;

/// <summary>One thing that a love level brings, after the sign of its kind.</summary>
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
