namespace VEM.Widgets;

/// <summary>What selects a button of a group.</summary>
public enum SelectType
{
    Click = 0,

    /// <summary>The pointer over it.</summary>
    Over = 1,
    Num = 2,
}

/// <summary>A button that is selected or not and shows it by a check mark. Groups make choices of several.</summary>
public abstract class SelectButton : VEMButton
{
    const float PushTime = 0.3f;

    /// <summary>Shown while the button is selected.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? Chackmark;

    // Looks for the two states, the unselected one first; what a template leaves out stays as it is.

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

    /// <summary>Whether it shrinks under the finger.</summary>
    public bool PushAnim { get; set; }
    public bool IsSelected { get; set; }

    /// <summary>Whether the pointer is over it, in a group that selects that way.</summary>
    public bool IsOver { get; set; }
    public SelectType SelectType { get; set; }

    /// <summary>The touch by which its group selects it.</summary>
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
