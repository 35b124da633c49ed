namespace VEM.Widgets;

/// <summary>The parts of a row that shows what an exchange takes, before and after.</summary>
public sealed class Cost : Component
{
    [FromTemplate]
    public SpriteView costItemIconView { get; private set; } = null!;

    [FromTemplate]
    public VEMTextLabel costNameValueText { get; private set; } = null!;

    [FromTemplate]
    public VEMTextLabel costBeforeValueText { get; private set; } = null!;

    [FromTemplate]
    public VEMTextLabel costAfterValueText { get; private set; } = null!;

    public SceneObject root => Object;
}
