namespace VEM.Character;

/// <summary>The part of a scene's model that its detail pages share, whichever scene hosts them.</summary>
public abstract class CharaSelection : ModelBase, ICharaSelectable
{
    readonly ReactiveProperty<int> unitId = new(0);
    readonly HashSet<int> shown = [];
    readonly Dictionary<UnitType, TabModel> tabs = [];

    public ReadOnlyReactiveProperty<int> UnitId => unitId;
    public IReadOnlyList<int> SelectCharaUnitIds { get; set; } = [];
    public IReadOnlyList<SisterRequestEntity> SelectCharaSisterIds { get; set; } = [];
    public TabModel? CharaDetailTab { get; private set; }

    /// <summary>The kind that is listed and shown.</summary>
    public UnitType UnitType { get; set; }

    public void SetUnitIdValue(int unitId)
    {
        shown.Add(unitId);
        this.unitId.Value = unitId;
    }

    public bool HasShown(int unitId) => shown.Contains(unitId);

    public void InitializeCharaDetailTab(Func<TabModel> makeTabs) =>
        CharaDetailTab = tabs[UnitType] = tabs.GetValueOrDefault(UnitType) ?? makeTabs();

    /// <summary>The tab on which a kind's detail was left.</summary>
    public int SelectedTabOf(UnitType kind) => tabs.GetValueOrDefault(kind)?.GetSelectedTabValue() ?? 0;

    public abstract TextType GetCharaDetailScreenNameType();
}
