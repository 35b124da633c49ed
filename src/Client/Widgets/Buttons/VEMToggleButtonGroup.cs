namespace VEM.Widgets;

/// <summary>The data from which a group creates a toggle.</summary>
public sealed class VEMToggleButtonData(long id, string contentText)
{
    public long Id => id;
    public string ContentText => contentText;
    public bool IsSelect { get; private set; }

    public void SetSelect(bool value) => IsSelect = value;
}

/// <summary>
/// A group of toggles, of which any number can be on. An exclusive toggle (such as "all") and the others switch each other off. Events are
/// only raised for toggles that the player has touched.
/// </summary>
public sealed class VEMToggleButtonGroup : Component
{
    readonly Subject<VEMToggleButtonGroup> changeToggle = new();
    bool isListening;

    [FromTemplate(Optional = true)]
    List<VEMToggleButton> ToggleButtons = [];

    /// <summary>The template of the toggles that <see cref="CreatObjects"/> creates.</summary>
    [FromTemplate(Optional = true)]
    Template? BaseObject;

    /// <summary>A number that the owner can use to identify the group.</summary>
    public int Type { get; set; }
    public SelectType SelectType { get; set; }

    /// <summary>Whether at least one toggle must stay on.</summary>
    public bool IsRemains { get; set; }

    public Observable<VEMToggleButtonGroup> OnSelectedChangedToggle => changeToggle;

    protected override void Start()
    {
        isListening = true;
        foreach (VEMToggleButton button in ToggleButtons)
            Listen(button);
    }

    void Listen(VEMToggleButton button)
    {
        button.Initialize(button.IsSelected, SelectType);
        button.OnChosen.Subscribe(_ => OnSelected(button));
    }

    public void OnSelected(VEMToggleButton button)
    {
        ExclusiveCheck(button);
        SetSelectedIndexSelect(ToggleButtons.IndexOf(button));
    }

    /// <summary>Switches off the toggles that can't be on together with this one. Call it before this one is switched on.</summary>
    public void ExclusiveCheck(VEMToggleButton button)
    {
        if (button.IsSelected)
            return;
        foreach (VEMToggleButton other in ToggleButtons)
        {
            if (other.IsExclusive != button.IsExclusive)
                other.SetSelected(false);
        }
    }

    /// <summary>
    /// Switches a toggle on or off, and raises <see cref="OnSelectedChangedToggle"/>. With <see cref="IsRemains"/>, the last toggle that is
    /// on stays on.
    /// </summary>
    public void SetSelectedIndexSelect(int index)
    {
        SetSelectedChangeIndex(index);
        if (IsRemains && !ToggleButtons.Exists(button => button.IsSelected))
            ToggleButtons[index].SetSelected(true);
        changeToggle.OnNext(this);
    }

    /// <summary>Switches a toggle on or off. The other toggles don't change.</summary>
    public void SetSelectedChangeIndex(int index) => ToggleButtons[index].SetSelected(!ToggleButtons[index].IsSelected);

    /// <summary>Returns 1 for each toggle that is on, and 0 for each other.</summary>
    public List<int> GetCheckList() => [.. ToggleButtons.Select(button => button.IsSelected ? 1 : 0)];

    /// <param name="list">A number above 0 for each toggle that is to be on; null switches all off.</param>
    public void SetSelectedList(IReadOnlyList<int>? list)
    {
        for (int i = 0; i < ToggleButtons.Count; i++)
            ToggleButtons[i].SetSelected(list is not null && list[i] > 0);
    }

    public void ResetSelected() => SetSelectedList(null);

    public void AllRelease() => SetSelectedList(null);

    public void AllSelect()
    {
        foreach (VEMToggleButton button in ToggleButtons)
            button.SetSelected(true);
    }

    public void UpdatePushAnim(bool value)
    {
        foreach (VEMToggleButton button in ToggleButtons)
            button.SetPushAnim(value);
    }

    /// <summary>Creates a toggle for each choice.</summary>
    public void CreatObjects(List<VEMToggleButtonData> list)
    {
        foreach (VEMToggleButtonData data in list)
        {
            VEMToggleButton button = BaseObject!.Instantiate<VEMToggleButton>(Object);
            button.SetPushAnim(false);
            button.SetText(data.ContentText);
            Add(button);
        }
    }

    /// <summary>Adds a toggle that the owner has created.</summary>
    public void Add(VEMToggleButton button)
    {
        ToggleButtons.Add(button);
        if (isListening)
            Listen(button);
    }
}
