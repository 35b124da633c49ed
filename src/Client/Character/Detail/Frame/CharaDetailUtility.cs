namespace VEM.Character;

public static class CharaDetailUtility
{
    /// <summary>Returns the seven tabs of an owned character.</summary>
    public static TabModel GetTabs()
    {
        var tabs = new TabModel();
        tabs.SetTabsValue([.. Enum.GetValues<CharaDetailTabType>().Select(Item)]);
        return tabs;

        static TabItemModel Item(CharaDetailTabType tab) =>
            new((int)tab, isUnlocked: true, selected: false, text: "", fontSize: tab == CharaDetailTabType.ExSkill ? 17 : 18, "");
    }

    /// <summary>Returns the name of a tab. Once the character has all stars, the limit break tab is named after the core level.</summary>
    public static TextType GetTabName(CharaDetailTabType tab, UnitModel unit) =>
        tab == CharaDetailTabType.LimitBreak && unit.Rarity == unit.MaxRarity
            ? TextType.CORE_LV_STRENGTH
            : TextType.CHARA_STATUS + (int)tab;

    /// <summary>Returns whether a tab has a badge: this means that the player can pay for the step of growth that the tab offers.</summary>
    public static bool HasBadge(CharaDetailTabType tab, UnitModel unit) =>
        tab switch
        {
            CharaDetailTabType.ExSkill => unit.TabBatchData.ex_skill_stren_batch.IsSet(),
            CharaDetailTabType.LimitRelease => unit.TabBatchData.lv_limit_batch.IsSet(),
            CharaDetailTabType.LimitBreak => unit.TabBatchData.limit_break_batch.IsSet(),
            _ => false,
        };

    /// <summary>
    /// Returns the next (1) or the previous (-1) id. The first id follows the last one. For an id that isn't in the list, returns the first
    /// or the last one.
    /// </summary>
    public static int GetNextUnitId(int unitId, IReadOnlyList<int> unitIds, int dir)
    {
        int next = unitIds.ToList().IndexOf(unitId) + dir;
        return next < 0 ? unitIds[^1] : unitIds[next % unitIds.Count];
    }
}
