namespace VEM.Character;

/// <summary>The mark of an attribute in battle. It can carry a second one, which blinks as it runs out, and the deity form.</summary>
[FromTemplate]
public sealed class AttributeIcon : Component
{
    /// <summary>With so many counts left the second attribute begins to blink, and with half of them it hurries.</summary>
    const int BlinkFrom = 10;
    const float SlowBlink = 1;
    const float FastBlink = 0.3f;

    UnitAttribute currentAttributeType = UnitAttribute.Fire;

    Image attributeIcon = null!;

    [FromTemplate(Optional = true)]
    Image? subAttributeIcon;

    /// <summary>What shows only in the deity form.</summary>
    [FromTemplate(Optional = true)]
    SceneObject[] deityEffectRoot = [];

    /// <summary>Takes the mark's place in the deity form.</summary>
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

    /// <summary>An attribute without a picture hides the whole mark.</summary>
    /// <param name="init">Takes the second attribute away.</param>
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

    /// <param name="attribute">0 takes it away.</param>
    /// <param name="time">The counts that it still lasts.</param>
    public void SetSubAttributeIcon(int attribute, int time)
    {
        if (subAttributeIcon is null)
            return;
        // Two blinks at once would fight over the mark.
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

    /// <summary>Of the second attribute.</summary>
    public void SetAlpha(float alpha) => subAttributeIcon?.Color = subAttributeIcon.Color.WithAlpha((byte)(alpha * byte.MaxValue));

    static Sprite? SpriteOf(int attribute) => attribute == 0 ? null : GameManager.Existing?.ResourceManager.GetAttributreIcon(attribute);
}
