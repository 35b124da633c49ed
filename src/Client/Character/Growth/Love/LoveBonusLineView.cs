namespace VEM.Character;

/// <summary>One thing that a love level brings, after the sign of its kind.</summary>
public sealed class LoveBonusLineView : Component
{
    [FromTemplate]
    VEMTextLabel label = null!;

    /// <param name="text">Null hides the line.</param>
    public void UpdateView(string? text)
    {
        Object.SetActive(text is not null);
        label.SetText(text ?? "");
    }
}
