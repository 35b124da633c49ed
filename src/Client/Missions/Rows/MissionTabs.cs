namespace VEM.Missions;

/// <summary>Tab bars of missions are made anew from each answer, so that their badges and ids can't fall out of step with it.</summary>
static class MissionTabs
{
    /// <param name="firstId">The ids count on from it.</param>
    /// <param name="lastOpen">Tabs with a higher id are grey, and can be chosen all the same.</param>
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
