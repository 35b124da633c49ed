namespace VEM.Equipment;

/// <summary>The smithy's panel beside the status window: its tabs, and the view of the current mode.</summary>
[FromTemplate]
public sealed class EquipStrengthenView : Component
{
    public const string Layout = "Assets/Prefabs/View/Equip/Strengthen/EquipStrengthenView.prefab";

    /// <summary>The position of the lock, in front of the longest label.</summary>
    const float LockMarkX = -96;

    TabView tabView = null!;

    [FromTemplate]
    public EquipLvstrengthenView LvStrengView { get; private set; } = null!;

    [FromTemplate]
    public EquipLimitBreakView LimitBreakView { get; private set; } = null!;

    [FromTemplate]
    public EquipAwakeView AwakeView { get; private set; } = null!;

    [FromTemplate]
    public EquipResonanceView ResonanceView { get; private set; } = null!;

    [FromTemplate]
    public EquipEnchantView EnchantView { get; private set; } = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateTab(TabModel tabs)
    {
        tabView.Show(tabs);
        foreach (ITabItemModel tab in tabs.GetTabsValue())
        {
            tabView.UpdateItemIsLocked(tab.Id, tab.IsLocked, LockMarkX);
            // Locked tabs must react to touches, because they tell the player why they are locked.
            tabView.LockTouchEnable(tab.Id, enable: true);
        }
    }

    public void ModeChange(EquipStrengthenMode? mode)
    {
        Component[] views = [LvStrengView, LimitBreakView, AwakeView, ResonanceView, EnchantView];
        foreach (var (index, view) in views.Index())
            view.Object.SetActive(index == (int?)mode);
    }
}
