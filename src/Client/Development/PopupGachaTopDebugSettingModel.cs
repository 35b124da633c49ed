namespace VEM.Development;

/// <summary>Which characters the next test draw gives.</summary>
public sealed class PopupGachaTopDebugSettingModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public List<DebugCharaIdData> UnitDataList { get; } = [];
    public bool IsDebug { get; private set; }

    /// <summary>Takes the switch and the chosen ids; 0 for a list without a choice.</summary>
    public Action<bool, List<int>>? SelectCompleted { get; set; }

    public void SetIsDebug(bool value) => IsDebug = value;

    public void InjectData(GachaDebugUnitListRepository repository)
    {
        UnitDataList.Clear();
        UnitDataList.Add(DebugCharaIdData.None);
        UnitDataList.AddRange(repository.result.unit_list.Select(unit => new DebugCharaIdData(unit)));
    }

    public DebugCharaIdData? GetData(string charaName) => UnitDataList.Find(unit => unit.UnitName == charaName);
}
