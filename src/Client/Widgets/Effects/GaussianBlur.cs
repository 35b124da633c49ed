namespace VEM.Widgets;

/// <summary>Blurs the picture on its object, immediately or gradually. The component is enabled while the picture is blurred.</summary>
public sealed class GaussianBlur : Component
{
    const float Strongest = 100;

    /// <summary>How far the strongest blur spreads a pixel, in pixels of the picture.</summary>
    const float Reach = 3.16f;

    Image image = null!;

    /// <summary>A factor for the width of the blur.</summary>
    public float Offset { get; set; } = 1;

    protected override void Awake() => image = Object.Get<Image>()!;

    public void SetEnabled(bool enabled)
    {
        GameLoop.Current.Motion.Stop(Object);
        Enabled = enabled;
        Blur(enabled ? Strongest : 0);
    }

    public void StartBlur(bool isOn, float time)
    {
        GameLoop.Current.Motion.Stop(Object);
        Enabled = isOn;
        Blur(isOn ? 0 : Strongest);
        GameLoop.Current.Motion.Play(Object, isOn ? 0 : Strongest, isOn ? Strongest : 0, new TweenSettings(time), Blur);
    }

    void Blur(float strength)
    {
        float pixel = Place.Size.X / (image.Sprite?.Region.Width ?? 1);
        image.Blur = strength / Strongest * Reach * Offset * pixel;
    }

    public void SetTexture(Sprite texture) => image.Sprite = texture;
}
