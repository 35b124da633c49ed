namespace VEM.PictureBook;

/// <summary>The three collections, as the server last told them.</summary>
public sealed class PictureBookListModel(PictureBookListEntity book)
{
    /// <summary>By camp. Their records lose their new marks as the player looks at them.</summary>
    public IReadOnlyList<PictureBookUnitListEntity> UnitDataList => book.unit_book_list;
    public IReadOnlyList<EquipPartDataModel> EquipPartModelList { get; } =
    [.. book.equip_book_list.Select(part => new EquipPartDataModel().InjectData(part))];
    public IReadOnlyList<PictureBookHistoryModel> HistoryDataList { get; } = [.. book.album_book_list.Select(PictureBookHistoryModel.Of)];
    public bool UnitNoticeFlg => book.unit_notice_flg > 0;
    public bool EquipNoticeFlg => book.equip_notice_flg > 0;
    public bool HistoryNoticeFlg => book.album_notice_flg > 0;

    /// <summary>A character and those who stand in one list with her; nobody for one whom the book does not know.</summary>
    public PictureBookUnitEntity[] CampOf(int unitId) =>
        UnitDataList.FirstOrDefault(camp => camp.unit_list.Any(unit => unit.unit_id == unitId))?.unit_list ?? [];
}
