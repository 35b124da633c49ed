namespace VEM.Widgets;

/// <summary>The arrows on both sides of something that has pages.</summary>
public sealed class ArrowButtonView : Component
{
    readonly Subject<int> onClick = new();
    ArrorwMove? move;
    bool isInitialized;
    bool disposed;

    [FromTemplate]
    ButtonWrapper LeftArrow = null!;

    [FromTemplate]
    ButtonWrapper RightArrow = null!;

    /// <summary>Reports clicks: -1 for the left arrow, 1 for the right one.</summary>
    public Observable<int> OnClick => onClick.TakeUntil(Gone);

    protected override void Awake() => Initialize();

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        LeftArrow.Initialize();
        RightArrow.Initialize();
        move = Object.Get<ArrorwMove>();
        LeftArrow.OnClick.WithoutDoubles().Subscribe(_ => Tell(-1));
        RightArrow.OnClick.WithoutDoubles().Subscribe(_ => Tell(1));
    }

    void Tell(int way)
    {
        if (!disposed)
            onClick.OnNext(way);
    }

    public void SetActiveArrow(bool value)
    {
        LeftArrow.Object.SetActive(value);
        RightArrow.Object.SetActive(value);
    }

    public void UpdateInteractableLeft(bool value) => UpdateInteractable(LeftArrow, value);

    public void UpdateInteractableRight(bool value) => UpdateInteractable(RightArrow, value);

    static void UpdateInteractable(ButtonWrapper arrow, bool value)
    {
        arrow.UpdateInteractable(value);
        arrow.SetPushAnim(value);
    }

    public void UpdateActiveLeft(bool value) => UpdateActive(LeftArrow, value);

    public void UpdateActiveRight(bool value) => UpdateActive(RightArrow, value);

    void UpdateActive(ButtonWrapper arrow, bool value)
    {
        arrow.Object.SetActive(value);
        arrow.SetPushAnim(false);
        move?.ReStart();
    }

    public override void Dispose() => disposed = true;
}
