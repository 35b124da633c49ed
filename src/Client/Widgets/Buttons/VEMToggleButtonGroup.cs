namespace VEM.Widgets;

/// <summary>A choice that a group can make a toggle of.</summary>
public sealed class VEMToggleButtonData(long id, string contentText)
{
    public long Id => id;
    public string ContentText => contentText;
    public bool IsSelect { get; private set; }

    public void SetSelect(bool value) => IsSelect = value;
}

/// <summary>
/// Toggles of which any number may be on. An exclusive one (such as "all") and the others switch each other off.
/// Only the player's touches are told.
/// </summary>
public sealed class VEMToggleButtonGroup : Component
{
    readonly Subject<VEMToggleButtonGroup> changeToggle = new();
    bool isListening;

    [FromTemplate(Optional = true)]
    List<VEMToggleButton> ToggleButtons = [];

    /// <summary>What <see cref="CreatObjects"/> makes its toggles from.</summary>
    [FromTemplate(Optional = true)]
    Template? BaseObject;

    /// <summary>For the owner's use: what the choices are about.</summary>
    public int Type { get; set; }
    public SelectType SelectType { get; set; }

    /// <summary>Whether the last toggle that is on can't be switched off.</summary>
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

    /// <summary>Before a toggle goes on: switches off those that can't be on beside it.</summary>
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

    /// <summary>Switches a toggle over and tells of it.</summary>
    public void SetSelectedIndexSelect(int index)
    {
        SetSelectedChangeIndex(index);
        if (IsRemains && !ToggleButtons.Exists(button => button.IsSelected))
            ToggleButtons[index].SetSelected(true);
        changeToggle.OnNext(this);
    }

    /// <summary>Switches a toggle over without regard to the others.</summary>
    public void SetSelectedChangeIndex(int index) => ToggleButtons[index].SetSelected(!ToggleButtons[index].IsSelected);

    /// <summary>1 for each toggle that is on, 0 for the others.</summary>
    public List<int> GetCheckList() => [.. ToggleButtons.Select(button => button.IsSelected ? 1 : 0)];

    /// <param name="list">Above 0 for each toggle that is on; null switches all off.</param>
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

    /// <summary>Adds a toggle for each choice.</summary>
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

    /// <summary>Takes a toggle that its owner has made.</summary>
    public void Add(VEMToggleButton button)
    {
        ToggleButtons.Add(button);
        if (isListening)
            Listen(button);
    }
}
