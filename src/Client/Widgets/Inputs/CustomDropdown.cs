namespace VEM.Widgets;

/// <summary>Shows which of several options is selected. A touch opens the list of all options in the middle of the stage.</summary>
[FromTemplate]
public sealed class CustomDropdown : Component
{
    readonly ReactiveProperty<int> selected = new();
    readonly ListModel options = new(CustomeEventType.Click);

    VEMTextLabel caption = null!;
    ButtonWrapper button = null!;

    /// <summary>The open list, together with the area behind it that closes it.</summary>
    SceneObject list = null!;

    CustomEventView blocker = null!;
    ListView listView = null!;

    /// <summary>Called when the list opens. <see cref="HideDropDown"/> is called after it has closed.</summary>
    public Action? ShowDropDown { get; set; }
    public Action? HideDropDown { get; set; }

    /// <summary>The index of the selected option.</summary>
    public ReadOnlyReactiveProperty<int> Selected => selected;
    public string CaptionText => caption.Text;

    protected override void Awake()
    {
        list.SetActive(false);
        button.OnClick.Subscribe(_ => Open());
        blocker.Initialize(CustomeEventType.Click);
        blocker.SetPushAnim(false);
        blocker.OnClick.Subscribe(_ => Close());
        listView.OnClick.Subscribe(touch =>
        {
            Select(touch.Id);
            Close();
        });
    }

    /// <summary>Replaces the options and selects the first one.</summary>
    public void SetOptions(IEnumerable<DropdownOption> given)
    {
        options.SetListItems([.. given]);
        Select(0);
    }

    public void Select(int position)
    {
        selected.Value = position;
        caption.SetText((options.ListItems.ElementAtOrDefault(position) as DropdownOption)?.Text ?? "");
    }

    void Open()
    {
        ShowDropDown?.Invoke();
        list.SetActive(true);
        list.Place.Position = Vector3.Zero;
        listView.Initialize(options);
    }

    void Close()
    {
        list.SetActive(false);
        HideDropDown?.Invoke();
    }
}
