namespace VEM.Widgets;

/// <summary>Shows the chosen one of several options. A touch opens the list of all in the middle of the stage.</summary>
[FromTemplate]
public sealed class CustomDropdown : Component
{
    readonly ReactiveProperty<int> selected = new();
    readonly ListModel options = new(CustomeEventType.Click);

    VEMTextLabel caption = null!;
    ButtonWrapper button = null!;

    /// <summary>The open list, with what lies behind it.</summary>
    SceneObject list = null!;

    CustomEventView blocker = null!;
    ListView listView = null!;

    /// <summary>Run when the list opens, and when it has closed.</summary>
    public Action? ShowDropDown { get; set; }
    public Action? HideDropDown { get; set; }

    /// <summary>The position of the chosen option.</summary>
    public ReadOnlyReactiveProperty<int> Selected => selected;
    public string CaptionText => caption.Text;

    protected override void Awake()
    {
        list.SetActive(false);
        button.Initialize();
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

    /// <summary>Offers other options; the first one is chosen.</summary>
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
