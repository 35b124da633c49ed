namespace VEM.Character;

/// <summary>
/// The data that a scene shares with its detail pages: the character or sister that is shown, those next to her, and the selected tab. The
/// models of all scenes with detail pages derive from it.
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

    /// <summary>Whether characters or sisters are listed and shown.</summary>
    public UnitType UnitType { get; set; }

    public void SetUnitIdValue(int unitId)
    {
        shown.Add(unitId);
        this.unitId.Value = unitId;
    }

    public bool HasShown(int unitId) => shown.Contains(unitId);

    public void InitializeCharaDetailTab(Func<TabModel> makeTabs) =>
        CharaDetailTab = tabs[UnitType] = tabs.GetValueOrDefault(UnitType) ?? makeTabs();

    /// <summary>Returns the tab that was last selected in the detail of a character, or of a sister.</summary>
    public int SelectedTabOf(UnitType kind) => tabs.GetValueOrDefault(kind)?.GetSelectedTabValue() ?? 0;

    public abstract TextType GetCharaDetailScreenNameType();
}
