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

    /// <summary>The lock mark; the tab is locked while it shows.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? isLocked;

    /// <summary>The tab's background.</summary>
    Image render = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? text;

    [FromTemplate(Optional = true)]
    SceneObject? badge;

    /// <summary>The tab's id.</summary>
    public int Index { get; private set; }

    /// <summary>A selected tab reports no clicks.</summary>
    public bool IsSelected { get; private set; }

    /// <summary>The tab's id, whenever it is clicked.</summary>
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

    /// <summary>The lock mark stands beside the label, as far as the tab has room.</summary>
    public void UpdateIsLocked(bool isLocked) => UpdateIsLocked(isLocked, isLocked ? BesideText() : 0);

    float BesideText()
    {
        float room = LockMarkGap + (isLocked?.Place.Size.X ?? 0) / 2;
        float textEnd = (text?.PreferredSize.X ?? 0) / 2;
        return Math.Min(textEnd + room, Place.Size.X / 2 - room);
    }

    /// <param name="positionX">Where the lock mark stands.</param>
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

    /// <summary>The label stays grey until it is given a font again.</summary>
    public void UpdateGrayOut(bool isGrayOut)
    {
        render.Color = isGrayOut ? shade : SKColors.White;
        if (isGrayOut)
            text?.SetFontMaterial(text.GetFontMaterial().Darker());
    }

    public void UpdateText(string value) => text?.SetText(value);

    public void UpdateFontSize(float fontSize) => text?.SetFontSize(fontSize);

    /// <summary>The label's colour, to which it also returns when the tab is unlocked.</summary>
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

    /// <summary>Shows or hides the note on when a locked tab opens. Plain tabs have none.</summary>
    public virtual void UpdateTopic(bool isLock) { }

    public virtual void UpdateTopicText(string text) { }

    /// <summary>Whether the tab reports clicks while it is locked too.</summary>
    public void LockTouchEnable(bool enable) => lockTouch = enable;
}
