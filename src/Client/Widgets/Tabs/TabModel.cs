namespace VEM.Widgets;

public interface ITabModel
{
    ReadOnlyReactiveProperty<List<ITabItemModel>> Tabs { get; }

    /// <summary>The id of the selected tab.</summary>
    ReadOnlyReactiveProperty<int> SelectedTab { get; }
    List<ITabItemModel> GetTabsValue();
    int GetSelectedTabValue();
    void SetTabsValue(List<ITabItemModel> tabs);
    void SetSelectedTabValue(int selectedTab);
}

/// <summary>The tabs of a <see cref="TabView"/>, and which of them is selected.</summary>
public class TabModel : ModelBase, ITabModel
{
    readonly ReactiveProperty<List<ITabItemModel>> tabs = new([]);
    readonly ReactiveProperty<int> selectedTab = new(0);

    public ReadOnlyReactiveProperty<List<ITabItemModel>> Tabs => tabs;
    public ReadOnlyReactiveProperty<int> SelectedTab => selectedTab;

    /// <summary>Creates unlocked tabs with these texts. Their ids count from 0.</summary>
    public static TabModel Of(string[] texts, int selected)
    {
        var model = new TabModel();
        model.SetTabsValue([.. texts.Select((text, id) => new TabItemModel(id, isUnlocked: true, id == selected, text, 24, ""))]);
        return model;
    }

    public List<ITabItemModel> GetTabsValue() => tabs.Value;

    public int GetSelectedTabValue() => selectedTab.Value;

    /// <summary>
    /// Sets the tabs, of which there must be at least one. Selects the first tab that is marked as selected, or else the first of all.
    /// </summary>
    public void SetTabsValue(List<ITabItemModel> tabs)
    {
        this.tabs.Value = tabs;
        selectedTab.Value = (tabs.Find(tab => tab.Selected) ?? tabs[0]).Id;
    }

    public void SetSelectedTabValue(int selectedTab)
    {
        foreach (ITabItemModel tab in tabs.Value)
            tab.SetSelected(tab.Id == selectedTab);
        this.selectedTab.Value = selectedTab;
    }
}
