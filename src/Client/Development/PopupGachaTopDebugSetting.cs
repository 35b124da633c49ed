namespace VEM.Development;

/// <summary>The settings for a tester's next draw from the gacha: which characters it gives.</summary>
public sealed class PopupGachaTopDebugSettingModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public List<DebugCharaIdData> UnitDataList { get; } = [];
    public bool IsDebug { get; private set; }

    /// <summary>
    /// Called with whether the choice is switched on, and with the ids of the chosen characters. The id is 0 for a list in which none was
    /// chosen.
    /// </summary>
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

[FromTemplate]
public sealed class PopupGachaTopDebugSettingView : PopupViewBase
{
    readonly Subject<int> onConfirm = new();

    VEMToggleSwitchButton toggle = null!;
    CustomDropdown[] drops = null!;
    List<ButtonWrapper> confirmButton = null!;

    /// <summary>The index of the pressed button.</summary>
    public Observable<int> OnConfirm => onConfirm.TakeUntil(Gone);
    public IEnumerable<string> CharaNames => drops.Select(drop => drop.CaptionText);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        toggle.OnClick.Subscribe(_ => toggle.SetSelected(!toggle.IsSelected));
        for (int i = 0; i < confirmButton.Count; i++)
        {
            int position = i;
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

/// <summary>Lets a tester choose the characters that the next draw from the gacha gives.</summary>
public sealed class PopupGachaTopDebugSettingPresenter : PopupPresenterBase
{
    protected override async Task<bool> Build(int idx, SceneObject parent)
    {
        var settings = (PopupGachaTopDebugSettingModel)model;
        string path = DebugTemplates.Get("Debug/PopupGachaTopDebugSettingView").Path;
        if (await CreateView<PopupGachaTopDebugSettingView>(path, parent) is not { } choice)
            return false;
        choice.Initialize(new PopupData(idx, 0), settings.ButtonIds, settings.SeNames);
        choice.UpdateView(settings).Forget();
        var units = await RepositoryClient.Get<RequestBase, GachaDebugUnitListRepository>(ApiName.DebugGachaUnitList, new RequestBase());
        if (units is null)
            return false;
        settings.InjectData(units);
        choice.SetOptions(settings.UnitDataList);
        choice.SetIsOn(settings.IsDebug);
        choice.OnConfirm.Take(1).Subscribe(_ => Confirm(choice, settings, idx));
        return true;
    }

    static void Confirm(PopupGachaTopDebugSettingView choice, PopupGachaTopDebugSettingModel settings, int idx)
    {
        settings.SelectCompleted?.Invoke(choice.GetIsOn(), [.. choice.CharaNames.Select(name => settings.GetData(name)?.UnitId ?? 0)]);
        PopupController.Hide(new PopupData(idx, 0)).Forget();
    }
}
