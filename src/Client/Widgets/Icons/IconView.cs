namespace VEM.Widgets;

/// <summary>The core of an icon: a picture in the frame of its rarity, which reports touches.</summary>
[FromTemplate]
public sealed class IconView : Component
{
    SpriteView renderComp = null!;
    CustomEventView eventView = null!;
    Image bg = null!;

    /// <summary>The backgrounds, by rarity.</summary>
    [FromTemplate]
    Sprite[] bgSrcs = [];

    /// <summary>The background of things without a rarity.</summary>
    [FromTemplate]
    Sprite commonSrc = null!;

    /// <summary>The background of an empty icon.</summary>
    [FromTemplate]
    Sprite brankSrc = null!;

    /// <summary>A frame over the edge of the picture.</summary>
    [FromTemplate(Optional = true)]
    Image? frame;

    /// <summary>The frames, by rarity.</summary>
    [FromTemplate(Optional = true)]
    Sprite[] frameSrcs = [];

    public Observable<CustomEventData> OnDown => eventView.OnDown;
    public Observable<CustomEventData> OnUp => eventView.OnUp;
    public Observable<CustomEventData> OnClick => eventView.OnClick;
    public Observable<CustomEventData> OnHold => eventView.OnHold;
    public Observable<CustomEventData> OnEnter => eventView.OnEnter;
    public Observable<CustomEventData> OnExit => eventView.OnExit;
    public Observable<CustomEventData> OnDragBegin => eventView.OnDragBegin;
    public Observable<CustomEventData> OnDragEnd => eventView.OnDragEnd;
    public Observable<CustomEventData> OnDrag => eventView.OnDrag;
    public Observable<CustomEventData> OnHold_S => eventView.OnHold_S;

    public void Initialize(CustomeEventType[] events) => eventView.Initialize(events);

    public void UpdateInteractable(bool interactable) => eventView.UpdateInteractable(interactable);

    public void UpdateEventData(int id, int type) => eventView.UpdateView(id, type);

    public Task UpdateIcon(string? path) => renderComp.UpdateRender(path);

    public void UpdateBg(int rarity, bool isCommon)
    {
        bool isRare = !isCommon && rarity >= 0 && rarity < bgSrcs.Length;
        bg.Sprite = isRare ? bgSrcs[rarity] : commonSrc;
        ShowFrame(isRare && rarity < frameSrcs.Length ? frameSrcs[rarity] : frameSrcs.FirstOrDefault());
    }

    public void UpdateToBlank()
    {
        renderComp.UpdateToBlank();
        bg.Sprite = brankSrc;
        ShowFrame(null);
    }

    /// <summary>Shows or hides the rarity's frame. It is hidden while a frame is shown that a player has chosen.</summary>
    internal void UpdateFrameActive(bool active) => frame?.Object.SetActive(active);

    void ShowFrame(Sprite? sprite)
    {
        if (frame is not null)
            frame.Sprite = sprite;
    }
}
