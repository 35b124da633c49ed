namespace VEM.Popup;

/// <summary>The tab with the settings for selling dropped equipment automatically.</summary>
[FromTemplate]
public sealed class PopupConfigEquipAutoSellContentView : PopupConfigContentView
{
    /// <summary>The toggles for the kinds of equipment, then those for the rarities.</summary>
    List<PopupConfigToggleButtonGroup> toggleList = null!;

    /// <summary>Covers the kinds and rarities while automatic selling is off.</summary>
    SceneObject GrayPanel = null!;

    /// <summary>
    /// Raised when the player has changed the flags of a row. The row's number is the index in
    /// <see cref="PopupConfigModel.EquipConfigValues"/>.
    /// </summary>
    public Observable<(int Row, int[] Flags)> OnSelectChange_toggle =>
        Observable.Merge(toggleList.Select((row, i) => row.OnSelectChanged.Select(flags => (i + 1, flags))));

    public void SetListValue(int[][] values)
    {
        SetListValue(values[0]);
        for (int i = 0; i < toggleList.Count; i++)
            toggleList[i].SetStartValue(values[i + 1]);
        GrayPanel.SetActive(values[0][0] != 1);
    }
}
