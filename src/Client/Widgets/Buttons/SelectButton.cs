namespace VEM.Widgets;

/// <summary>The action that selects a button of a group.</summary>
public enum SelectType
{
    Click = 0,

    /// <summary>Moving the pointer over the button.</summary>
    Over = 1,
    Num = 2,
}

/// <summary>A button that can be selected, and then shows a check mark. Groups combine several of them.</summary>
public abstract class SelectButton : VEMButton
{
    const float PushTime = 0.3f;

    [FromTemplate(Optional = true)]
    SceneObject? Chackmark;

    // The look of the two states: first unselected, then selected. What a template omits doesn't change.

    [FromTemplate(Optional = true)]
    Image? ButtonImage;

    [FromTemplate(Optional = true)]
    Sprite[] sprites = [];

    [FromTemplate(Optional = true)]
    protected FontMaterial[] materials = [];

    [FromTemplate(Optional = true)]
    protected SKColor[] TextColors = [];

    PushMotion push;
    bool isOnDown;

    /// <summary>Whether the button shrinks while it is pressed.</summary>
    public bool PushAnim { get; set; }
    public bool IsSelected { get; set; }

    /// <summary>Whether the pointer has selected the button by moving over it, and is still there.</summary>
    public bool IsOver { get; set; }
    public SelectType SelectType { get; set; }

    /// <summary>Raised when the player selects the button, in the way that <see cref="SelectType"/> sets.</summary>
    public Observable<Unit> OnChosen => SelectType == SelectType.Click ? OnClick : OnEntered.AsUnitObservable();

    public void Initialize(bool selected, SelectType type)
    {
        SetSelected(selected);
        SelectType = type;
        IsOver = false;
    }

    public virtual void SetSelected(bool value)
    {
        IsSelected = value;
        ShowSelected();
    }

    protected virtual void ShowSelected()
    {
        int state = IsSelected ? 1 : 0;
        Chackmark?.SetActive(IsSelected);
        if (ButtonImage is not null && state < sprites.Length)
            ButtonImage.Sprite = sprites[state];
        if (state < materials.Length)
            SetMaterial(materials[state]);
        if (state < TextColors.Length)
            SetTextColor(TextColors[state]);
    }

    public void SetPushAnim(bool value) => PushAnim = value;

    protected override void Awake()
    {
        base.Awake();
        push = new PushMotion(Object, Place.LocalScale.X, PushTime);
        ShowSelected();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!PushAnim)
            return;
        isOnDown = true;
        push.Press(TouchClock.IsPaused);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (!PushAnim || !isOnDown)
            return;
        isOnDown = false;
        push.Release(TouchClock.IsPaused);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        if (!PushAnim || !isOnDown)
            return;
        isOnDown = false;
        push.Leave(TouchClock.IsPaused);
    }

    protected override void OnPointerEnterProcess(PointerEvent pointer)
    {
        if (SelectType != SelectType.Over || IsSelected)
            return;
        PlaySE(PointerEnterSe);
        IsOver = true;
        TellEntered();
    }

    protected override void OnPointerExitProcess(PointerEvent pointer)
    {
        if (SelectType != SelectType.Over)
            return;
        PlaySE(PointerExitSe);
        IsOver = false;
        TellExited();
    }
}
