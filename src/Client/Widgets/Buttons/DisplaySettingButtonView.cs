namespace VEM.Widgets;

/// <summary>
/// The button that opens the sort and filter settings of a list. It shows the current sort order, and whether a filter is set.
/// </summary>
[FromTemplate]
public sealed class DisplaySettingButtonView : Component
{
    readonly Subject<Unit> onClick = new();
    bool isInitialized;

    List<ButtonWrapper> buttons = [];

    [FromTemplate(Optional = true)]
    VEMTextLabel? SortText_Off;

    [FromTemplate(Optional = true)]
    VEMTextLabel? SortText_On;

    [FromTemplate(Optional = true)]
    SceneObject? FillterOff;

    [FromTemplate(Optional = true)]
    SceneObject? FillterOn;

    public Observable<Unit> OnClick => onClick;

    protected override void Awake() => Initialize();

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        foreach (ButtonWrapper button in buttons)
        {
            button.Initialize();
            button.OnClick.Subscribe(onClick.OnNext);
        }
    }

    /// <summary>Shows the name of the current sort order.</summary>
    public void SetText(string text)
    {
        SortText_Off?.SetText(text);
        SortText_On?.SetText(text);
    }

    /// <summary>Shows whether a filter is set.</summary>
    public void SetFilterIcon(bool on)
    {
        FillterOn?.SetActive(on);
        FillterOff?.SetActive(!on);
    }

    public void UpdateInteractatble(bool value)
    {
        foreach (ButtonWrapper button in buttons)
            button.UpdateInteractable(value);
    }
}
