namespace VEM.Character;

/// <summary>
/// The base of the models of all scenes that show the details of characters or sisters. It contains who is shown, whom the player can reach
/// with the arrows, and the selected tab.
/// </summary>
public abstract class CharaSelection : ModelBase, ICharaSelectable
{
    readonly ReactiveProperty<int> unitId = new(0);
    readonly HashSet<int> shown = [];
    readonly Dictionary<UnitType, TabModel> tabs = [];

    public ReadOnlyReactiveProperty<int> UnitId => unitId;
    public IReadOnlyList<int> SelectCharaUnitIds { get; set; } = [];
    public IReadOnlyList<SisterRequestEntity> SelectCharaSisterIds { get; set; } = [];
    public TabModel? CharaDetailTab { get; private set; }

    /// <summary>The kind that is listed and shown: characters or sisters.</summary>
    public UnitType UnitType { get; set; }

    public void SetUnitIdValue(int unitId)
    {
        shown.Add(unitId);
        this.unitId.Value = unitId;
    }

    public bool HasShown(int unitId) => shown.Contains(unitId);

    public void InitializeCharaDetailTab(Func<TabModel> makeTabs) =>
        CharaDetailTab = tabs[UnitType] = tabs.GetValueOrDefault(UnitType) ?? makeTabs();

    /// <summary>Returns the tab that was last selected on the detail screens of this kind.</summary>
    public int SelectedTabOf(UnitType kind) => tabs.GetValueOrDefault(kind)?.GetSelectedTabValue() ?? 0;

    public abstract TextType GetCharaDetailScreenNameType();
}
