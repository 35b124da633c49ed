namespace VEM.Novel;

/// <summary>A colour that covers the picture, but not the text, while the scene changes.</summary>
[FromTemplate]
public sealed class ScenarioCurtain : Component
{
    Graphic cloth = null!;

    Glide alpha = new(0);

    internal bool IsMoving => alpha.IsMoving;

    /// <summary>If it is already closed, nothing changes.</summary>
    internal void Cover(SKColor color, float seconds)
    {
        if (alpha.Value == 1)
            return;
        cloth.Color = color;
        alpha.To(1, seconds);
    }

    internal void Uncover(float seconds) => alpha.To(0, seconds);

    protected override void LateUpdate()
    {
        cloth.Alpha = alpha.Advance();
        cloth.Object.SetActive(cloth.Alpha > 0);
    }
}
