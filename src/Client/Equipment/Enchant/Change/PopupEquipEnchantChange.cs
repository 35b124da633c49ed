namespace VEM.Equipment;

public enum PopupEquipEnchantChangeTabType
{
    AllChange = 0,
    Change = 1,
}

/// <summary>The player's choice of the enchantments that will be replaced by random ones.</summary>
public sealed class PopupEquipEnchantChangeModel(EquipEnchantDataModel data, EnchantTarget kind) : PopupEquipEnchantModel(data)
{
    public TabModel TabModel { get; } = TabModel.Of(["すべて変更", "選んで変更"], (int)PopupEquipEnchantChangeTabType.AllChange);
    public int SelectIndex { get; set; }
    public bool IsValueOnly { get; set; }

    public override EnchantTarget Target =>
        kind with
        {
            SelectIndex = TabModel.GetSelectedTabValue() == (int)PopupEquipEnchantChangeTabType.Change ? SelectIndex : null,
            IsValueOnly = IsValueOnly,
        };
}

[FromTemplate]
public sealed class PopupEquipEnchantChangeView : PopupViewBase
{
    const int ValueOnly = 1;

    VEMTextLabel titleText = null!;
    TabView tabView = null!;

    /// <summary>The decoration for the rare enchantment. The popup shows this enchantment alone, without tabs.</summary>
    SceneObject rareRoot = null!;

    List<PopupEquipEnchantChangeElementView> elementViews = [];
    VEMRadioButtonGroup radioButtonGroup = null!;
    CostListView costs = null!;

    /// <summary>The text that asks the player to choose a row.</summary>
    SceneObject attentionRoot = null!;

    /// <summary>The warning that a value may become lower.</summary>
    SceneObject btnAttentionRoot = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<int> OnClickStatusView => elementViews.Select((row, index) => row.OnClick.Select(_ => index)).Merge();
    public Observable<bool> OnSelectValueOnly => radioButtonGroup.OnSelectedChanged.Select(group => group.SelectedIndex == ValueOnly);

    public void Show(PopupEquipEnchantChangeModel model)
    {
        EnchantTarget target = model.Target;
        titleText.SetText(target.IsRare ? "オーバーエンチャント" : "エンチャント変更");
        rareRoot.SetActive(target.IsRare);
        tabView.Show(model.TabModel);
        tabView.Object.SetActive(!target.IsRare);
        EquipEnchantFrameSkillPairModel[] frames = target.Among(model.Data.Frames);
        foreach (var (index, row) in elementViews.Index())
            row.Show(frames.ElementAtOrDefault(index), target, index);
        radioButtonGroup.UpdateSelected(target.IsValueOnly ? ValueOnly : 0);
        costs.Show(model.Data.CostOf(target));
        attentionRoot.SetActive(target.SelectIndex is not null);
        btnAttentionRoot.SetActive(target is { IsOneFrame: true, IsValueOnly: true });
        btns[Array.IndexOf(model.ButtonIds, (int)EnchantButton.Decision)].UpdateInteractable(model.Data.CanEnchant(target));
    }
}

/// <summary>
/// Lets the player choose which enchantments to replace by random ones, and whether to change only their values. Shows the price.
/// </summary>
public sealed class PopupEquipEnchantChangePresenter()
    : PopupPresenterBase<PopupEquipEnchantChangeModel, PopupEquipEnchantChangeView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipEnchantChange.prefab"
    )
{
    protected override Task Setup(PopupEquipEnchantChangeModel model, PopupEquipEnchantChangeView view)
    {
        view.Show(model);
        Bind(model.Data.OnChanged, _ => view.Show(model));
        On(view.OnClickTab, tab => Choose(() => model.TabModel.SetSelectedTabValue(tab)), Se.Select);
        On(
            view.OnClickStatusView.Where(_ => model.Target.SelectIndex is not null),
            row => Choose(() => model.SelectIndex = row),
            Se.Select
        );
        Bind(view.OnSelectValueOnly, isOn => Choose(() => model.IsValueOnly = isOn), Se.Select);
        return Task.CompletedTask;

        void Choose(Action change)
        {
            change();
            view.Show(model);
        }
    }
}
