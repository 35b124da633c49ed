namespace VEM.Profile;

/// <summary>
/// The profile of the player, or of another one. Values that can be edited are set here after the server has accepted them.
/// </summary>
public sealed class ProfileDataModel(ProfileDataEntity entity)
{
    public string UserName { get; set; } = entity.user_name;

    /// <summary>The birthday as a text; "" if the player hasn't set it.</summary>
    public string Birthday { get; set; } = entity.birthday;
    public string Comment { get; set; } = entity.comment;
    public int Rank => entity.rank;
    public int TotalPower => entity.total_power;
    public string OpenId => entity.open_id;
    public string ClanName => entity.clan_name;
    public UnitModel ProfileUnit { get; } = UnitOf(entity.profile_unit);
    public IconFrameModel ProfileIconFrame { get; } = IconFrameModel.Worn(entity.icon_frame_illust_id, entity.icon_frame_is_skeleton);
    public UnitModel RentalUnit { get; } = ProfilePreviewIconModel.Of(entity.rental_unit).UnitModel;
    public IReadOnlyList<ProfileQuestProgressEntity> MainQuestProgress => entity.main_quest_progress;
    public int AdvCount => entity.main_adv_count;
    public int UnitCount => entity.unit_count;
    public int EquipCount => entity.equip_book_count;
    public int TrophyCount => entity.trophy_count;
    public int GetStar => entity.tower_quest_get_star_count;
    public int MaxStar => entity.tower_quest_max_star_count;
    public ProfileFriendData Friend { get; } = new(entity.friend_data);

    static UnitModel UnitOf(ProfileUnitEntity entity)
    {
        UnitModel unit = ProfilePreviewIconModel.Pictured(entity.unit_id, entity.unit_illust_id, entity.unit_view_type);
        unit.Name = entity.character_name;
        unit.NickName = entity.unit_name;
        unit.Rarity = entity.rarity;
        unit.MaxRarity = entity.max_rarity;
        unit.Attribute = entity.attr_type;
        unit.Union = entity.camp;
        unit.Role = entity.role;
        unit.Picture.SetFace("face1").SetHasCard(false).SetHasEffect(false).SetHasWeapon(false);
        return unit;
    }
}
