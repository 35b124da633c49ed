namespace VEM.Story;

/// <summary>A button of the scenario screen that is lit while it is on.</summary>
[FromTemplate]
public sealed class AdvToggleSpriteChanger : Component
{
    ButtonWrapper wrapper = null!;

    /// <summary>Lies over the face that it has while it is off.</summary>
    SceneObject onSprite = null!;

    public Observable<Unit> OnClick => wrapper.OnClick;

    public bool IsOn
    {
        get => onSprite.ActiveSelf;
        set => onSprite.SetActive(value);
    }

    /// <returns>Whether it is on now.</returns>
    public bool Toggle() => IsOn = !IsOn;
}
