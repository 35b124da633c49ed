namespace VEM.Profile;

/// <summary>Shows a progress such as 3/10, as a text and as a gauge.</summary>
[FromTemplate]
public sealed class ProfileProgressView : Component
{
    VEMTextLabel countText = null!;
    Slider gauge = null!;

    public string Slash { get; set; } = "/";

    public void Show(int now, int max)
    {
        countText.SetText($"{now}{Slash}{max}");
        gauge.Value = max > 0 ? (float)now / max : 0;
    }
}
