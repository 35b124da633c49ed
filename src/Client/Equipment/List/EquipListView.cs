namespace VEM.Equipment;

/// <summary>The panel of the equipment list, with one view for each of its modes and a button that switches between them.</summary>
[FromTemplate]
public sealed class EquipListView : Component
{
    ModeChangeButtonView modeChange = null!;

    [FromTemplate]
    public EquipListSelectView SelectView { get; private set; } = null!;

    [FromTemplate]
    public EquipListSellView SellView { get; private set; } = null!;

    /// <summary>Raised with the mode to which the player switches.</summary>
    public Observable<EquipListMode> OnClickToggle => modeChange.OnClick.Select(mode => (EquipListMode)mode);

    public void Initialize()
    {
        modeChange.Initialize();
        SelectView.Initialize();
        SellView.Initialize();
    }

    public void ModeChange(EquipListMode mode)
    {
        modeChange.ChangeButton((ModeChangeType)mode);
        SelectView.Object.SetActive(mode == EquipListMode.Select);
        SellView.Object.SetActive(mode == EquipListMode.Sell);
    }
}
