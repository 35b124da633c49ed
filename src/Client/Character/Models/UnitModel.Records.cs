/*
 * Copies three kinds of server records into a UnitModel: the full unit record, the picture book
 * entry and the gacha choice. The full record goes through InjectData, which splits the work among
 * private helpers and sets the equipment last. The other two have their own methods, which assign
 * fewer members. A model can be filled repeatedly, and whatever a method doesn't assign keeps its
 * earlier value, so a new member needs a decision about what each path does with it.
 */
using System.Globalization;

namespace VEM.Character;

// Fills the model from the server's records.
partial class UnitModel
{
    public static UnitModel Of(UnitEntity? entity, UnitSortType sortType = UnitSortType.Lv)
    {
        var unit = new UnitModel { SortType = sortType };
        unit.InjectData(entity);
        return unit;
    }

    /// <summary>
    /// Fills the model from the server's record. Without a record, the model stands for an empty place in a team. If the picture showed the
    /// character's second form, it still does.
    /// </summary>
    public void InjectData(UnitEntity? entity)
    {
        // The blank record takes the same path as a real one, so the helpers need no null check
        // for the entity itself, only for its nested data.
        entity ??= new UnitEntity();
        InjectPerson(entity);
        InjectProfile(entity);
        InjectFigures(entity);
        InjectSkills(entity);
        InjectMarks(entity);
        // This must come before SetEquipData, which reads these types while it converts each
        // piece. The results are built at once, so changing the types later doesn't update
        // equipment that is already set.
        SpEquipTypes = [.. (entity.sp_equip_types ?? []).Select(type => (EquipType)type)];
        SetEquipData(entity.equip_data);
    }

    /// <summary>
    /// The form is set after the filling, which leaves it alone, so the caller's choice replaces
    /// whatever form the picture had.
    /// </summary>
    public void InjectData(UnitEntity? entity, bool transformed)
    {
        InjectData(entity);
        Picture.SetTransformed(transformed);
    }

    /// <summary>
    /// Replaces the character's equipment. Set <see cref="SpEquipTypes"/> first, because it decides which weapons get a bonus.
    /// </summary>
    public void SetEquipData(EquipListEntity[]? pieces) => Equips = [.. (pieces ?? []).Select(ToModel)];

    EquipDataModel ToModel(EquipListEntity piece) =>
        new EquipDataModel().InjectData(piece).SetSpFlg(SpEquipTypes.Select(type => (int)type));

    void InjectPerson(UnitEntity entity)
    {
        SetIdValue(entity.unit_id);
        (U_UnitId, CharaId) = (entity.u_unit_id, entity.character_id);
        Name = entity.character_name;
        NameKana = entity.character_name_kana;
        NickName = entity.unit_name;
        Rarity = entity.rarity;
        MaxRarity = entity.max_rarity;
        CoreLv = entity.core_lv;
        MaxCoreLv = entity.max_core_lv;
        Attribute = entity.attr_type;
        Role = entity.role;
        Affiliation = entity.affiliation;
        (Union, UnionList) = (entity.camp, entity.camp_list);
        // SetTransformed is left out here on purpose of keeping the form: a refill with new data
        // must not switch the picture back.
        Picture.SetId(entity.unit_illust_id).SetThumbPattern(CharaThumbPattern.Default);
    }

    void InjectProfile(UnitEntity entity)
    {
        FullName = entity.full_name;
        Birthday = entity.birthday;
        Constellation = entity.constellation;
        GuardianStar = entity.guardian_star;
        SchoolYear = entity.school_year;
        Committee = entity.committee;
        Club = entity.club;
        Hobby = entity.hobby;
        (Cv, Profile) = (entity.cv, entity.profile);
    }

    void InjectFigures(UnitEntity entity)
    {
        Power = entity.power;
        TeamHp = entity.team_hp;
        LvLimitCount = entity.lv_limit_count;
        Growth = new GrowthModel(entity.lv, entity.max_lv, entity.total_exp, entity.current_exp, entity.max_exp);
        LoveGrowth = new GrowthModel(
            entity.love_lv,
            entity.max_love_lv,
            entity.total_love_exp,
            entity.current_love_exp,
            entity.max_love_exp
        );
        // A record without base_data leaves Status as it was, and the same holds for LoveStatus
        // and add_love_lv below. BaseStatus and Resist, in contrast, are replaced on each call.
        if (entity.status_data?.base_data is { } status)
            Status = StatusModel.Of(status, entity.lv);
        // The bonus carries the love level in its Lv, not the character's level.
        if (entity.status_data?.add_love_lv is { } bonus)
            LoveStatus = StatusModel.Of(bonus, entity.love_lv);
        BaseStatus = entity.base_status_data ?? new();
        Resist = ResistModel.Of(entity.resist_data);
    }

    void InjectSkills(UnitEntity entity)
    {
        SpecificData = entity.specific_gauge_data ?? new();
        Abilitys = [.. (entity.unique_skill_data ?? []).Select(AbilityModel.Of)];
        // A lookup returns an empty sequence for a kind that is absent, so the lines below get
        // null for it and InjectData turns that skill into an empty slot.
        ILookup<SkillKind, SkillEntity> skills = (entity.skill_data ?? []).ToLookup(skill => (SkillKind)skill.skill_data_type);
        // The number of slots is fixed by Skills, not by the record. With two EX skills and three
        // slots, the third is emptied; EX skills beyond the last slot are dropped.
        for (int slot = 0; slot < Skills.Count; slot++)
            Skills[slot].InjectData(skills[SkillKind.Ex].ElementAtOrDefault(slot));
        // If the record has several skills of this kind, the last one counts.
        UnisonSkill.InjectData(skills[SkillKind.Unison].LastOrDefault());
        SisterSkill.InjectData(skills[SkillKind.Sister].LastOrDefault());
    }

    void InjectMarks(UnitEntity entity)
    {
        IsUsed = entity.is_used.IsSet();
        IsProhibited = entity.is_prohibited.IsSet();
        NoticeFlg = entity.notice_flg.IsSet();
        FriendUserId = entity.friend_user_id;
        EffectRate = entity.effect_rate;
        // Resets the rate, so that a reused model doesn't keep the value from its earlier use.
        ColorRate = 1;
        ThemeEventBuffList = entity.buff_effect ?? [];
        TabBatchData = entity.tab_batch_data ?? new();
        StrengthenFlagList = entity.strengthen_flag_list ?? new();
        ExclusiveEquipShopData = entity.exclusive_exchange_shop_data ?? new();
    }

    /// <summary>Fills the model from the picture book, which has no status values.</summary>
    public void InjectProfileData(PictureBookUnitEntity entity)
    {
        SetIdValue(entity.unit_id);
        // The card's id also fills CharaId here, whereas the other records supply a separate
        // character_id.
        CharaId = entity.unit_id;
        Name = entity.character_name;
        NickName = entity.unit_name;
        Rarity = entity.rarity;
        MaxRarity = entity.max_rarity;
        Attribute = entity.attr_type;
        Role = entity.role;
        Union = entity.camp;
        // These members are cleared explicitly because the model may have held a full record
        // before. Status, Growth and the skills are not touched.
        Power = 0;
        TeamHp = 0;
        LvLimitCount = 0;
        Equips = [];
        ColorRate = 1;
        Picture
            .SetId(entity.unit_illust_id)
            .SetTransformed(entity.unit_view_type == (int)CharaViewType.Battle)
            .SetThumbPattern(CharaThumbPattern.Default);
    }

    /// <summary>Fills the model for the choice of pick-up characters in the gacha.</summary>
    public void InjectSelectPickUpData(SelectUnitEntity entity)
    {
        SetIdValue(entity.unit_id);
        CharaId = entity.character_id;
        Name = entity.character_name;
        NameKana = entity.character_name_kana;
        Rarity = entity.rarity;
        Attribute = entity.attr_type;
        Role = entity.role;
        Affiliation = entity.affiliation;
        Union = entity.camp;
        UnionList = entity.camp_list;
        // The record names a single attack type, which becomes the only element of the list.
        SpEquipTypes = [(EquipType)entity.attack_type];
        // A missing or unreadable date makes TryParse return false, and StartDate then keeps its
        // value.
        if (DateTime.TryParse(entity.start_date, CultureInfo.InvariantCulture, out DateTime start))
            StartDate = start;
        Picture.SetId(entity.unit_illust_id);
    }
}
