namespace VEM.Development;

public sealed class PopupGachaTopDebugSettingView : PopupViewBase
{
    readonly Subject<int> onConfirm = new();

    [FromTemplate]
    VEMToggleSwitchButton toggle = null!;

    [FromTemplate]
    CustomDropdown[] drops = null!;

    [FromTemplate]
    List<ButtonWrapper> confirmButton = null!;

    /// <summary>The position of the pressed button.</summary>
    public Observable<int> OnConfirm => onConfirm.TakeUntil(Gone);
    public IEnumerable<string> CharaNames => drops.Select(drop => drop.CaptionText);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        toggle.OnClick.Subscribe(_ => toggle.SetSelected(!toggle.IsSelected));
        for (int i = 0; i < confirmButton.Count; i++)
        {
            int position = i;
            confirmButton[i].Initialize();
            confirmButton[i].OnClick.Subscribe(_ => onConfirm.OnNext(position));
        }
    }

    public void SetOptions(IReadOnlyList<DebugCharaIdData> units)
    {
        foreach (CustomDropdown drop in drops)
            drop.SetOptions(units.Select((unit, i) => new DropdownOption(i, unit.UnitName, unit.Picture)));
    }

    public bool GetIsOn() => toggle.IsSelected;

    public void SetIsOn(bool isOn) => toggle.SetSelected(isOn);
}
