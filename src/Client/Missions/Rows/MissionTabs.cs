namespace VEM.Missions;

/// <summary>
/// Creates the tab bars of missions. Whenever the server sends new missions, a new bar is created, so that badges and ids always match the
/// data.
/// </summary>
static class MissionTabs
{
    /// <param name="firstId">The id of the first tab. The other tabs have the following numbers.</param>
    /// <param name="lastOpen">The id of the last unlocked tab. Later ones are grey, but can be selected too.</param>
    public static TabModel Of(IEnumerable<(string Name, bool HasBadge)> tabs, int selected, int firstId = 0, int lastOpen = int.MaxValue)
    {
        var model = new TabModel();
        model.SetTabsValue([.. tabs.Select((tab, place) => Item(firstId + place, tab.Name, tab.HasBadge))]);
        return model;

        ITabItemModel Item(int id, string name, bool hasBadge)
        {
            var item = new TabItemModel(id, isUnlocked: true, id == selected, name, type: 0, isGrayOut: id > lastOpen, conditionText: "");
            item.SetBadge(hasBadge);
            return item;
        }
    }
}
