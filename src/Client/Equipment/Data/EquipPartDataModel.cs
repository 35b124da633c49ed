namespace VEM.Equipment;

/// <summary>The pieces of equipment for one part of the body, in the player's list or in the picture book.</summary>
public sealed class EquipPartDataModel
{
    public EquipPartType EquipPart { get; private set; }

    /// <summary>The number of pieces that the player has. In the picture book, the number of kinds that the player has ever had.</summary>
    public int EquipCount { get; set; }

    /// <summary>The number of kinds in the picture book.</summary>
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
