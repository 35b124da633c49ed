namespace VEM.Gacha;

/// <summary>The player's choice of pick-up characters, before it is saved.</summary>
public sealed class PopupSelectPickUpModel : PopupModel
{
    readonly ListSettingsStore store = UnitListUtiility.Store(
        SaveManager.Key.SelectPuGachaUnitSortType,
        SaveManager.Key.SelectPuGachaUnitOrder,
        SaveManager.Key.SelectPUGachaUnitFilter
    );
    readonly UnitModel[] baseUnitList;
    readonly List<UnitModel> selectedUnits;

    /// <param name="count">The number of characters that the player must choose.</param>
    public PopupSelectPickUpModel(SelectUnitEntity[] offered, IEnumerable<UnitModel> chosen, int count)
        : base(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
    {
        baseUnitList = [.. offered.Select(GachaModel.Candidate)];
        selectedUnits = [.. chosen];
        SelectedCount = count;
        Settings = store.Load();
        UpdateList();
    }

    public int SelectedCount { get; }

    /// <summary>The chosen characters, in the order in which they were chosen.</summary>
    public IReadOnlyList<UnitModel> SelectedUnits => selectedUnits;
    public ListModel SelectUnitList { get; } = new(CustomeEventType.Click, CustomeEventType.Hold_S);
    public ListSettings Settings { get; private set; }

    /// <summary>The character whose details the player wants to see; null for none. The popup closes so that they can be shown.</summary>
    public int? HeldUnitId { get; set; }

    /// <summary>Adds a character to the choice. Does nothing if she is already chosen, or if the choice is full.</summary>
    public void AddSelectedUnits(int unitId)
    {
        if (selectedUnits.Count < SelectedCount && !IsChosen(unitId))
            selectedUnits.AddRange(baseUnitList.Where(unit => unit.GetIdValue() == unitId).Take(1));
        UpdateList();
    }

    public void RemoveUnitSelectedId(int unitId)
    {
        selectedUnits.RemoveAll(unit => unit.GetIdValue() == unitId);
        UpdateList();
    }

    /// <summary>Sorts and filters the list with other settings, and saves them.</summary>
    public void Arrange(ListSettings settings)
    {
        store.Save(Settings = settings);
        UpdateList();
    }

    bool IsChosen(int unitId) => selectedUnits.Exists(unit => unit.GetIdValue() == unitId);

    void UpdateList()
    {
        foreach (UnitModel unit in baseUnitList)
            unit.IsSelect = IsChosen(unit.GetIdValue());
        IEnumerable<UnitModel> passing = UnitListUtiility.FilterUnits(baseUnitList, Settings.Filter);
        SelectUnitList.SetListItems([.. ShopListUtitlity.SortUnits(passing, (ShopListSortType)Settings.SortType, Settings.Order)]);
    }
}
