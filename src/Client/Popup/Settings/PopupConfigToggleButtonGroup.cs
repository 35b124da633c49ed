namespace VEM.Popup;

/// <summary>A row of toggles, with which the player sets several flags.</summary>
[FromTemplate]
public sealed class PopupConfigToggleButtonGroup : Component
{
    VEMToggleButtonGroup toggleGroup = null!;

    /// <summary>Raised when the player has changed a flag. The value contains 1 for each flag that is set, and 0 for the others.</summary>
    public Observable<int[]> OnSelectChanged => toggleGroup.OnSelectedChangedToggle.Select(group => group.GetCheckList().ToArray());

    /// <summary>Shows flags without raising an event.</summary>
    public void SetStartValue(int[] selectArray) => toggleGroup.SetSelectedList(selectArray);
}
