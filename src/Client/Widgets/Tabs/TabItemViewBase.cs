namespace VEM.Widgets;

/// <summary>One tab of a <see cref="TabView"/>.</summary>
[FromTemplate]
public class TabItemViewBase : Component
{
    const float LockMarkGap = 4;

    static readonly SKColor shade = new(128, 128, 128);

    readonly Subject<int> onClick = new();
    IDisposable? onClickDisposer;
    SKColor textOriginColor;
    bool lockTouch;

    /// <summary>Receives the clicks.</summary>
    [FromTemplate(Optional = true)]
    PressTrigger? trigger;

    /// <summary>The lock mark. While the mark is visible, the tab is locked.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? isLocked;

    /// <summary>The tab's background.</summary>
    Image render = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? text;

    [FromTemplate(Optional = true)]
    SceneObject? badge;

    /// <summary>The id of the tab, which isn't always its position.</summary>
    public int Index { get; private set; }

    /// <summary>Whether the tab is selected. It then reports no clicks.</summary>
    public bool IsSelected { get; private set; }

    /// <summary>Raised when the tab is clicked, with its id.</summary>
    public Observable<int> OnClick => onClick.TakeUntil(Gone);

    protected bool IsLocked => isLocked?.ActiveSelf == true;

    public virtual void Initialize(int id)
    {
        Index = id;
        textOriginColor = text?.GetColor() ?? SKColors.White;
        if (trigger is null)
            return;
        onClickDisposer?.Dispose();
        trigger.Click += Click;
        onClickDisposer = Disposable.Create(() => trigger.Click -= Click);
    }

    void Click(PointerEvent pointer)
    {
        if (lockTouch || !IsLocked)
            Report();
    }

    protected void Report()
    {
        if (!IsSelected)
            onClick.OnNext(Index);
    }

    public void UpdateSprite(Sprite sprite) => render.Sprite = sprite;

    public void UpdateSelected(bool selected) => IsSelected = selected;

    /// <summary>Locks or unlocks the tab. The lock mark is shown beside the label, as far as there is room.</summary>
    public void UpdateIsLocked(bool isLocked) => UpdateIsLocked(isLocked, isLocked ? BesideText() : 0);

    float BesideText()
    {
        float room = LockMarkGap + (isLocked?.Place.Size.X ?? 0) / 2;
        float textEnd = (text?.PreferredSize.X ?? 0) / 2;
        return Math.Min(textEnd + room, Place.Size.X / 2 - room);
    }

    /// <param name="positionX">The X position of the lock mark.</param>
    public void UpdateIsLocked(bool isLocked, float positionX)
    {
        if (this.isLocked is { } mark)
        {
            mark.Place.LocalPosition = mark.Place.LocalPosition with { X = positionX };
            mark.SetActive(isLocked);
        }
        render.Color = isLocked ? shade : SKColors.White;
        text?.SetColor(isLocked ? textOriginColor.Darker() : textOriginColor);
    }

    /// <summary>Greys out the tab, or restores its background. A grey label stays grey until its font material is set again.</summary>
    public void UpdateGrayOut(bool isGrayOut)
    {
        render.Color = isGrayOut ? shade : SKColors.White;
        if (isGrayOut)
            text?.SetFontMaterial(text.GetFontMaterial().Darker());
    }

    public void UpdateText(string value) => text?.SetText(value);

    public void UpdateFontSize(float fontSize) => text?.SetFontSize(fontSize);

    /// <summary>Sets the label's colour. The label returns to it when the tab is unlocked.</summary>
    public void UpdateFontColor(SKColor fontColor)
    {
        textOriginColor = fontColor;
        text?.SetColor(fontColor);
    }

    public void UpdateFontMaterial(FontMaterial material) => text?.SetFontMaterial(material);

    public void UpdateTextPosition(Vector3 position)
    {
        if (text is not null)
            text.Place.LocalPosition = position;
    }

    public Vector3 GetTextPotion() => text?.Place.LocalPosition ?? Vector3.Zero;

    public void UpdateBadge(bool isBadge) => badge?.SetActive(isBadge);

    /// <summary>Shows or hides the note that says when a locked tab opens. Plain tabs have none.</summary>
    public virtual void UpdateTopic(bool isLock) { }

    public virtual void UpdateTopicText(string text) { }

    /// <summary>Sets whether the tab reports clicks even while it is locked.</summary>
    public void LockTouchEnable(bool enable) => lockTouch = enable;
}
