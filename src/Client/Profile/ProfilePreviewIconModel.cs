namespace VEM.Profile;

/// <summary>The icon of a player: the favourite character in a frame.</summary>
public sealed record ProfilePreviewIconModel(UnitModel UnitModel, IconFrameModel? IconFrameModel)
{
    public static ProfilePreviewIconModel Of(ProfileUnitIconEntity entity)
    {
        UnitModel unit = Pictured(entity.unit_id, entity.unit_illust_id, entity.unit_view_type);
        unit.LvLimitCount = entity.lv;
        unit.Attribute = entity.attr_type;
        unit.Rarity = entity.rarity;
        unit.MaxRarity = entity.max_rarity;
        return new(unit, IconFrameModel.Worn(entity.icon_frame_illust_id, entity.icon_frame_is_skeleton));
    }

    /// <summary>Creates a character with nothing but a picture.</summary>
    public static UnitModel Pictured(int unitId, int illustId, int viewType)
    {
        var unit = new UnitModel();
        unit.SetIdValue(unitId);
        unit.Picture.SetId(illustId).SetTransformed(viewType == (int)CharaViewType.Battle).SetThumbPattern(CharaThumbPattern.Default);
        return unit;
    }
}
