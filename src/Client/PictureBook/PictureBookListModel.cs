namespace VEM.PictureBook;

/// <summary>The collections of characters, equipment and stills, from the server's latest answer.</summary>
public sealed class PictureBookListModel(PictureBookListEntity book)
{
    /// <summary>
    /// The characters, by camp. When the player has looked at a character, the mark for new ones is removed from this data.
    /// </summary>
    public IReadOnlyList<PictureBookUnitListEntity> UnitDataList => book.unit_book_list;
    public IReadOnlyList<EquipPartDataModel> EquipPartModelList { get; } =
    [.. book.equip_book_list.Select(part => new EquipPartDataModel().InjectData(part))];
    public IReadOnlyList<PictureBookHistoryModel> HistoryDataList { get; } = [.. book.album_book_list.Select(PictureBookHistoryModel.Of)];
    public bool UnitNoticeFlg => book.unit_notice_flg.IsSet();
    public bool EquipNoticeFlg => book.equip_notice_flg.IsSet();
    public bool HistoryNoticeFlg => book.album_notice_flg.IsSet();

    /// <summary>
    /// Returns the characters in the camp of a character, including herself. Empty if the picture book doesn't contain her.
    /// </summary>
    public PictureBookUnitEntity[] CampOf(int unitId) =>
        UnitDataList.FirstOrDefault(camp => camp.unit_list.Any(unit => unit.unit_id == unitId))?.unit_list ?? [];
}
