namespace VEM.Equipment;

/// <summary>
/// The list of the equipment for one part of the body, with tabs for the parts, and buttons for the display settings and the order.
/// </summary>
[FromTemplate]
public class EquipPartListView : Component
{
    TabView tabView = null!;
    DisplaySettingButtonView dispolaySettingButton = null!;
    OrderButtonView orderButton = null!;

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    public Observable<EquipPartType> OnClickTab => tabView.OnClick.Select(id => EquipChoices.Parts[id]);
    public Observable<Unit> OnClickSort => dispolaySettingButton.OnClick;
    public Observable<Unit> OnClickOrder => orderButton.OnClick;

    public virtual void Initialize()
    {
        dispolaySettingButton.Initialize();
        orderButton.Initialize();
    }

    /// <param name="hasNews">
    /// Returns whether the tab of this part of the body gets a badge. If the function is null, no tab gets one.
    /// </param>
    public void UpdateTab(EquipPartType current, Func<EquipPartType, bool>? hasNews = null)
    {
        var tabs = new TabModel();
        tabs.SetTabsValue([.. EquipChoices.Parts.Select(Tab)]);
        foreach (ITabItemModel tab in tabs.GetTabsValue())
            tab.SetBadge(hasNews?.Invoke(EquipChoices.Parts[tab.Id]) == true);
        tabView.Show(tabs);

        TabItemModel Tab(EquipPartType part, int id) =>
            new(
                id,
                isUnlocked: true,
                selected: part == current,
                EquipListUtility.GetEquipPartTypeText(part),
                (int)part,
                isGrayOut: false,
                ""
            );
    }

    public void UpdateSettings(ListSettings settings)
    {
        dispolaySettingButton.SetText(EquipListUtility.GetEquipSortTypeText((EquipSortType)settings.SortType));
        dispolaySettingButton.SetFilterIcon(settings.Filter.IsOn);
        orderButton.SetText(settings.Order);
    }
}
