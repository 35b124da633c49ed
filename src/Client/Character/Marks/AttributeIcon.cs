namespace VEM.Character;

/// <summary>
/// The icon of an attribute in battle. It can also show a temporary second attribute, which blinks before it ends, and the deity form.
/// </summary>
[FromTemplate]
public sealed class AttributeIcon : Component
{
    /// <summary>
    /// The icon of the second attribute blinks while the attribute lasts for this number of count ticks (the unit of time in battles) or
    /// fewer. In the second half of this time, it blinks faster.
    /// </summary>
    const int BlinkFrom = 10;
    const float SlowBlink = 1;
    const float FastBlink = 0.3f;

    UnitAttribute currentAttributeType = UnitAttribute.Fire;

    Image attributeIcon = null!;

    [FromTemplate(Optional = true)]
    Image? subAttributeIcon;

    /// <summary>The objects that are only visible in the deity form.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] deityEffectRoot = [];

    /// <summary>The icon that replaces the normal one in the deity form.</summary>
    [FromTemplate(Optional = true)]
    Image? attributeDeityMainIcon;

    public Image IconImage => attributeIcon;
    public Image? SubIconImage => subAttributeIcon;

    public UnitAttribute GetAttribute() => currentAttributeType;

    public void Initialize(UnitAttribute attribute) => UpdateAttribute(attribute, init: true);

    public void UpdateAttribute(UnitAttribute attribute, bool init)
    {
        currentAttributeType = attribute;
        UpdateAttributeIcon((int)attribute, init, deity: false);
    }

    /// <summary>Shows an attribute. If it has no icon, the whole object is hidden.</summary>
    /// <param name="init">Whether to remove the second attribute.</param>
    public void UpdateAttributeIcon(int attribute, bool init, bool deity)
    {
        Sprite? sprite = SpriteOf(attribute);
        foreach (SceneObject effect in deityEffectRoot)
            effect.SetActive(deity);
        Object.SetActive(sprite is not null);
        if (sprite is null)
            return;
        attributeIcon.Sprite = sprite;
        attributeIcon.Object.SetActive(!deity);
        attributeDeityMainIcon?.Sprite = sprite;
        if (init || subAttributeIcon?.Sprite is null)
            subAttributeIcon?.Object.SetActive(false);
    }

    /// <param name="attribute">The second attribute; 0 removes it.</param>
    /// <param name="time">The number of count ticks (the unit of time in battles) for which the second attribute still lasts.</param>
    public void SetSubAttributeIcon(int attribute, int time)
    {
        if (subAttributeIcon is null)
            return;
        // Stop the previous blinking: two animations would set the icon's opacity in turn.
        GameLoop.Current.Motion.Stop(subAttributeIcon.Object);
        SetAlpha(1);
        subAttributeIcon.Sprite = SpriteOf(attribute);
        subAttributeIcon.Object.SetActive(subAttributeIcon.Sprite is not null);
        if (subAttributeIcon.Sprite is null || time is < 1 or > BlinkFrom)
            return;
        var blink = new TweenSettings(
            time > BlinkFrom / 2 ? SlowBlink : FastBlink,
            Ease: Ease.Linear,
            Loop: TweenLoop.PingPong,
            RealTime: true
        );
        GameLoop.Current.Motion.Play(subAttributeIcon.Object, 1, 0, blink, SetAlpha);
    }

    /// <summary>Sets the opacity of the second attribute's icon.</summary>
    public void SetAlpha(float alpha) => subAttributeIcon?.Color = subAttributeIcon.Color.WithAlpha((byte)(alpha * byte.MaxValue));

    static Sprite? SpriteOf(int attribute) => attribute == 0 ? null : GameManager.Existing?.ResourceManager.GetAttributreIcon(attribute);
}
