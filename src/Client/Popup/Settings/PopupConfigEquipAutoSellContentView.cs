namespace VEM.Popup;

/// <summary>Whether equipment is sold as it drops, and which.</summary>
[FromTemplate]
public sealed class PopupConfigEquipAutoSellContentView : PopupConfigContentView
{
    /// <summary>The kinds, then the rarities.</summary>
    List<PopupConfigToggleButtonGroup> toggleList = null!;

    /// <summary>Covers the kinds and rarities while nothing is sold.</summary>
    SceneObject GrayPanel = null!;

    /// <summary>The flags of a row, whose number is its place among the values.</summary>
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
