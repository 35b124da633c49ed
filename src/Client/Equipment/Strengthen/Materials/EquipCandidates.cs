namespace VEM.Equipment;

/// <summary>
/// The possible materials for a limit break or a resonance: copies of the piece, and items that can replace a copy. Each single item has
/// its own row.
/// </summary>
public sealed class EquipCandidates
{
    public const string LockedNote = "装備にロックがかかっているため、素材にできません";

    readonly IReadOnlyList<MaterialModel> standIns;
    readonly List<EquipSubListItemModel> chosen = [];

    public EquipCandidates(EquipDataModel piece, IEnumerable<EquipDataModel> owned, IReadOnlyList<MaterialModel> standIns)
    {
        this.standIns = standIns;
        EquipDataModel[] all =
        [
            .. EquipListUtility.SortBreakLimitEquip(owned.Where(copy => copy.Id == piece.Id && copy.U_Id != piece.U_Id)),
            .. standIns.SelectMany(item => Enumerable.Repeat(AsEntry(item), item.GetHaveCount())),
        ];
        Rows.SetListItems([.. all.Select((entry, index) => new EquipSubListItemModel(index, entry, TypeOf(entry)))]);
    }

    public EquipSubListModel Rows { get; } = new(CustomeEventType.Click, CustomeEventType.Hold_S);

    /// <summary>The chosen rows, in the order in which they were chosen.</summary>
    public IReadOnlyList<EquipSubListItemModel> ChosenRows => chosen;
    public EquipDataModel[] Chosen => [.. chosen.Select(row => row.EquipData)];
    public IEnumerable<EquipDataModel> ChosenCopies => Chosen.Where(entry => TypeOf(entry) == EquipListItemType.Equip);

    /// <summary>Converts one unit of an item into a model that equipment icons can show.</summary>
    public static EquipDataModel AsEntry(MaterialModel item) =>
        new()
        {
            Id = item.Id,
            U_Id = item.Id,
            EquipRarity = item.Detail.Rarity,
            EquipIllustId = item.Detail.GetPath(),
        };

    public static EquipListItemType TypeOf(EquipDataModel entry) =>
        entry.EquipPart == EquipPartType.None ? EquipListItemType.Item : EquipListItemType.Equip;

    /// <summary>Deselects a row, or selects it if fewer than <paramref name="most"/> are selected.</summary>
    public void Toggle(EquipSubListItemModel row, int most)
    {
        row.IsSelected = !chosen.Remove(row) && chosen.Count < most;
        if (row.IsSelected)
            chosen.Add(row);
    }

    public void Choose(IReadOnlyCollection<EquipSubListItemModel> rows)
    {
        chosen.Clear();
        chosen.AddRange(rows);
        foreach (EquipSubListItemModel row in Rows.Rows)
            row.IsSelected = chosen.Contains(row);
    }

    public RewardDetail DetailOf(EquipSubListItemModel row) =>
        row.ItemType == EquipListItemType.Item
            ? standIns.First(item => item.Id == row.EquipData.Id).Detail
            : new RewardDetail(RewardType.Equip, row.EquipData.Id);

    /// <summary>Returns the choice in the form that a request needs.</summary>
    public T AsCost<T>()
        where T : EquipUseMtrlEntity, new() =>
        new()
        {
            u_equip_id_list = [.. ChosenCopies.Select(copy => copy.U_Id)],
            item_list =
            [
                .. chosen
                    .Where(row => row.ItemType == EquipListItemType.Item)
                    .CountBy(row => row.EquipData.Id)
                    .Select(item => new EquipUseMtrlListEntity { item_id = item.Key, use_count = item.Value }),
            ],
        };
}
