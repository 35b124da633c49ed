namespace VEM.Widgets;

/// <summary>An amount with an icon. It counts up or down to a new value, and sparkles if the value has increased.</summary>
[FromTemplate]
public sealed class RollingNumber : Component
{
    const float Hop = 1.3f;

    int target;
    int shown;

    VEMTextLabel label = null!;
    SceneObject icon = null!;

    /// <summary>The effect for an increased value. It plays whenever its object is shown.</summary>
    SceneObject gain = null!;

    public float Seconds { get; set; } = 0.25f;

    /// <summary>Shows a value without counting.</summary>
    public void Set(int value)
    {
        GameLoop.Current.Motion.Stop(Object);
        Show(target = value);
    }

    public void SetColor(SKColor color) => label.SetColor(color);

    public void RollTo(int value)
    {
        if (value > target)
            Celebrate();
        (int from, target) = (shown, value);
        GameLoop.Current.Motion.Stop(Object);
        GameLoop.Current.Motion.Play(Object, 0, 1, new TweenSettings(Seconds, Ease: Ease.OutCubic), part =>
            Show((int)Math.Round(double.Lerp(from, value, part)))
        );
    }

    void Celebrate()
    {
        gain.SetActive(false);
        gain.SetActive(true);
        GameLoop.Current.Motion.Stop(icon);
        UIUtility.Scale(icon, Seconds, from: Hop, to: 1, easeType: Ease.OutBack);
    }

    void Show(int value)
    {
        shown = value;
        label.SetText($"{value}");
    }
}
