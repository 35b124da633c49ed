namespace VEM.PictureBook;

/// <summary>All kinds of equipment in the server's order, with a tab for each part.</summary>
public sealed class PictureBookEquipModel : CollectionModel
{
    public EquipSubListModel SubListModel => (EquipSubListModel)Shown.Rows;

    public override void InjectData(PictureBookRootModel root)
    {
        Tabs = [.. EquipChoices.Parts.Select(Tab)];
        Select = 0;

        CollectionTab Tab(EquipPartType part, int index)
        {
            EquipPartDataModel group = root.PictureBookList.EquipPartModelList.ElementAtOrDefault(index) ?? new();
            EquipSubListModel rows = new EquipSubListModel(CustomeEventType.Click, CustomeEventType.Hold_S).Fill(group.DataModels);
            foreach (EquipSubListItemModel row in rows.Rows)
                row.IsGrayOut = !row.EquipData.IsGetFlg;
            bool isNew = group.DataModels.Exists(kind => kind.NoticeFlg);
            return new CollectionTab(
                EquipListUtility.GetEquipPartTypeText(part),
                (int)part,
                group.EquipCount,
                group.AllEquipCount,
                rows,
                isNew
            );
        }
    }

    /// <summary>Marks one row of the selected tab as chosen.</summary>
    /// <returns>The equipment in this row; null if the tab is empty.</returns>
    public EquipDataModel? UpdateSelectIcon(int index)
    {
        EquipDataModel? kind = SubListModel.Rows.ElementAtOrDefault(index)?.EquipData;
        SubListModel.Mark(kind is null ? [] : [kind]);
        return kind;
    }

    /// <summary>
    /// Returns the phase that is shown for a kind of equipment: the given one, or the first if this kind doesn't have it.
    /// </summary>
    public static int PhaseLimit(int phase, EquipDataModel kind) => phase < kind.PhaseStatusDatas.Count ? phase : 0;
}
