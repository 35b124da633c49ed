namespace VEM.Story;

/// <summary>A button of the scenario screen that can be on or off. It is lit while it is on.</summary>
[FromTemplate]
public sealed class AdvToggleSpriteChanger : Component
{
    ButtonWrapper wrapper = null!;

    /// <summary>Covers the normal picture of the button while it is on.</summary>
    SceneObject onSprite = null!;

    public Observable<Unit> OnClick => wrapper.OnClick.WithoutDoubles();

    public bool IsOn
    {
        get => onSprite.ActiveSelf;
        set => onSprite.SetActive(value);
    }

    /// <returns>Whether the button is on now.</returns>
    public bool Toggle() => IsOn = !IsOn;
}
