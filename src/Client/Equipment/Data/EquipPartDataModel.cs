namespace VEM.Equipment;

/// <summary>The pieces of one part, in the player's list or in the picture book.</summary>
public sealed class EquipPartDataModel
{
    public EquipPartType EquipPart { get; private set; }

    /// <summary>How many the player has; in the picture book, how many kinds the player has ever had.</summary>
    public int EquipCount { get; set; }

    /// <summary>How many kinds the picture book knows.</summary>
    public int AllEquipCount { get; private set; }
    public List<EquipDataModel> DataModels { get; private set; } = [];

    public EquipPartDataModel InjectData(EquipPartListEntity entity)
    {
        EquipPart = (EquipPartType)entity.equip_part;
        EquipCount = entity.equip_count;
        DataModels = [.. entity.equip_list.Select(piece => new EquipDataModel().InjectData(piece))];
        return this;
    }

    public EquipPartDataModel InjectData(PictureBookEquipListEntity entity)
    {
        EquipPart = (EquipPartType)entity.equip_part;
        AllEquipCount = entity.max_equip_count;
        DataModels = [.. entity.equip_list.Select(piece => new EquipDataModel().InjectData(piece))];
        EquipCount = DataModels.Count(piece => piece.IsGetFlg);
        return this;
    }
}
