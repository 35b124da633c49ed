namespace VEM.Equipment;

/// <summary>The player's equipment as a sub-screen has fetched it, and the rows that are shown.</summary>
public sealed class EquipTopModel : ModelBase
{
    const string EquipNotHaveText = "装備を所持していません";
    public const string FilteredOutText = "条件に合う装備がありません";

    List<EquipPartDataModel> partDataList = [];

    /// <summary>The maximum number of pieces that the player can have for each part of the body.</summary>
    public int MaxEquipCount { get; private set; }
    public int EquipCountLimit { get; private set; }

    /// <summary>The number of slots that one step of expansion adds.</summary>
    public int ExpandedEquipCount { get; private set; }
    public int ExpandedCostCurrency { get; private set; }

    /// <summary>The number of expansion steps that are left.</summary>
    public int ExpandedCountLimit { get; private set; }
    public int SellSelectLimit { get; private set; }

    /// <summary>The id of the shop that accepts the paw coins from sales.</summary>
    public int ShopId { get; private set; }

    /// <summary>The sort and filter settings of the current part.</summary>
    public ListSettings Settings { get; set; } = new((int)EquipSortType.Level, OrderType.Decsending, EquipListUtility.NoFilter);
    public EquipSortType SortType => (EquipSortType)Settings.SortType;

    /// <summary>Whether the status window shows enchantments instead of parameters.</summary>
    public bool IsSelectEnchant { get; set; }
    public EquipSubListModel SubListModel { get; private set; } = new();
    public bool CanExpand => MaxEquipCount < EquipCountLimit;

    public void InjectEquipPartData(EquipListResultEntity list)
    {
        (MaxEquipCount, EquipCountLimit) = (list.max_equip_count, list.equip_count_limit);
        (ExpandedEquipCount, ExpandedCostCurrency) = (list.expanded_equip_count, list.expanded_cost_currency);
        ExpandedCountLimit = list.expanded_count_limit;
        SellSelectLimit = list.sell_select_limit;
        ShopId = list.shop_id;
        partDataList = [.. list.equip_part_list.Select(part => new EquipPartDataModel().InjectData(part))];
    }

    /// <summary>
    /// Updates the limits after an expansion. Calculates the number of steps that are left, because the server's answer doesn't contain it.
    /// </summary>
    public void Expand(int steps, int maxEquipCount) =>
        (MaxEquipCount, ExpandedCountLimit) = (maxEquipCount, Math.Max(0, ExpandedCountLimit - steps));

    public EquipPartDataModel GetPart(EquipPartType part) => partDataList.Find(each => each.EquipPart == part) ?? new();

    public IEnumerable<EquipDataModel> GetAllList() => partDataList.SelectMany(part => part.DataModels);

    /// <summary>Creates the rows for a part of the body, with the current sort and filter settings. None of the rows is selected.</summary>
    /// <param name="charaId">The character whose pieces come first; below 1 for none.</param>
    public void UpdatePartList(EquipPartType part, int charaId)
    {
        IEnumerable<EquipDataModel> shown = EquipListUtility.FilterEquips(GetPart(part).DataModels, Settings.Filter);
        SubListModel = new EquipSubListModel(CustomeEventType.Click, CustomeEventType.Hold_S).Fill(
            EquipListUtility.SortEquip(shown, SortType, Settings.Order, charaId),
            SortType
        );
    }

    /// <summary>Creates the rows for all of the player's equipment, in the order for a sale. None of the rows is selected.</summary>
    public void UpdateSellPartList() =>
        SubListModel = new EquipSubListModel(CustomeEventType.Click).Fill(EquipListUtility.SellSortEquip(GetAllList()));

    /// <summary>Returns the reason why the list for a part of the body is empty; "" if it isn't.</summary>
    public string GetNotHaveText(EquipPartType part)
    {
        string reason = GetPart(part).DataModels.Count > 0 ? FilteredOutText : EquipNotHaveText;
        return SubListModel.ListItems.Count > 0 ? "" : reason;
    }

    /// <summary>Returns whether the list for a part of the body is empty only because of the filter.</summary>
    public bool IsFilteredOut(EquipPartType part) => GetNotHaveText(part) == FilteredOutText;

    /// <summary>Greys out the rows of equipment that this character can't wear.</summary>
    public void UpdateExclusiveList(int unitId)
    {
        foreach (EquipSubListItemModel row in SubListModel.Rows)
            row.IsGrayOut = !row.EquipData.CanBeWornBy(unitId);
    }

    /// <summary>Removes a piece that was sold or used up. Its row stays until the rows are created again.</summary>
    public void RemoveListContent(EquipDataModel piece)
    {
        EquipPartDataModel part = GetPart(piece.EquipPart);
        part.EquipCount -= part.DataModels.RemoveAll(owned => owned.U_Id == piece.U_Id);
    }

    public void NoticeOff()
    {
        foreach (EquipDataModel piece in GetAllList())
            piece.NoticeFlg = false;
    }
}
