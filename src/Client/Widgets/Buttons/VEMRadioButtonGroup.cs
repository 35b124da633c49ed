namespace VEM.Widgets;

/// <summary>The data from which a group creates a button.</summary>
public sealed class VEMRadioButtonData(long id, string contentText)
{
    public long Id => id;
    public string ContentText => contentText;
    public bool IsSelect { get; private set; }

    public void SetIsSelect(bool value) => IsSelect = value;
}

/// <summary>
/// A group of buttons of which one is selected. <see cref="Initialize"/> and <see cref="UpdateSelected"/> select a button without raising
/// an event.
/// </summary>
public class VEMRadioButtonGroup : Component
{
    /// <summary>How far <see cref="Initialize"/> raises the selected button.</summary>
    const float Raise = 20;

    readonly Subject<VEMRadioButtonGroup> change = new();
    bool isListening;

    [FromTemplate(Optional = true)]
    protected List<VEMRadioButton> radioButtons = [];

    /// <summary>The template of the buttons that <see cref="CreatObjects"/> creates.</summary>
    [FromTemplate(Optional = true)]
    Template? baseObject;

    public SelectType SelectType { get; set; }

    /// <summary>The index of the selected button; -1 for none.</summary>
    public int SelectedIndex { get; set; }

    /// <summary>A number that the owner can use to identify the group.</summary>
    public int Id { get; set; }

    public Observable<VEMRadioButtonGroup> OnSelectedChanged => change;

    protected override void Start()
    {
        isListening = true;
        foreach (VEMRadioButton button in radioButtons)
            Listen(button);
    }

    protected virtual void Listen(VEMRadioButton button)
    {
        button.Initialize(button.IsSelected, SelectType);
        button.OnChosen.Subscribe(_ => OnSelected(button));
    }

    public void SetId(int id) => Id = id;

    public void OnSelected(VEMRadioButton button) => SetSelectedIndex(radioButtons.IndexOf(button));

    /// <summary>Selects a button. Raises <see cref="OnSelectedChanged"/> if another one was selected before.</summary>
    public void SetSelectedIndex(int index)
    {
        int old = SelectedIndex;
        if (old >= 0 && old < radioButtons.Count)
            radioButtons[old].SetSelected(false);
        SelectedIndex = index;
        radioButtons[index].SetSelected(true);
        if (index != old)
            change.OnNext(this);
    }

    /// <summary>Selects a button and raises its position above the others, without an event.</summary>
    public void Initialize(int index)
    {
        for (int i = 0; i < radioButtons.Count; i++)
        {
            Place place = radioButtons[i].Place;
            place.LocalScale = Vector3.One;
            place.LocalPosition = place.LocalPosition with { Y = i == index ? Raise : 0 };
        }
        UpdateSelected(index);
    }

    /// <summary>Selects a button without an event.</summary>
    public void UpdateSelected(int index)
    {
        SetNotSelected();
        radioButtons[index].SetSelected(true);
        SelectedIndex = index;
    }

    public void SetNotSelected()
    {
        foreach (VEMRadioButton button in radioButtons)
            button.SetSelected(false);
        SelectedIndex = -1;
    }

    /// <summary>Shows or hides one of the buttons.</summary>
    public void UpdateButtonEnable(int index, bool enable) => radioButtons[index].Object.SetActive(enable);

    /// <summary>Creates a button for each choice.</summary>
    public void CreatObjects(List<VEMRadioButtonData> list)
    {
        foreach (VEMRadioButtonData data in list)
        {
            VEMRadioButton button = baseObject!.Instantiate<VEMRadioButton>(Object);
            button.SetText(data.ContentText);
            radioButtons.Add(button);
            if (isListening)
                Listen(button);
        }
    }
}
