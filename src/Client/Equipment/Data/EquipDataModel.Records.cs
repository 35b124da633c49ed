namespace VEM.Equipment;

partial class EquipDataModel
{
    /// <summary>Fills the model with a piece of equipment that a player owns.</summary>
    public EquipDataModel InjectData(EquipListEntity entity)
    {
        U_Id = entity.u_equip_id;
        SetKind(entity.equip_id, entity.equip_name, entity.equip_part, entity.equip_type, entity.illust_id, entity.rarity);
        (ExclusiveUnitId, ExclusiveUnitName) = (entity.exclusive_unit_id, entity.exclusive_unit_name ?? "");
        (LimitBreakCount, MaxLimitBreakCount) = (entity.limit_break_count, entity.max_limit_break_count);
        CanEquipAwake = entity.equip_awake_flag.IsSet();
        NoticeCanEquipAwake = entity.can_equip_awake > 0;
        IsEquipAwake = entity.is_equip_awake.IsSet();
        (ResonanceCount, MaxResonanceCount) = (entity.resonance_count, entity.max_resonance_count);
        (EquipLevel, MaxEquipLevel) = (entity.lv, entity.max_lv);
        TotalExp = entity.total_exp;
        CurrentExp = entity.current_exp;
        MaxExp = entity.max_exp;
        IsLock = entity.lock_flg.IsSet();
        NoticeFlg = entity.notice_flg.IsSet();
        EquippedUnit = entity.equipped_unit is { } wearer
            ? new(wearer.character_name ?? "", wearer.unit_name ?? "", wearer.unit_id)
            : EquippedUnit.Nobody;
        EquipParameters = EquipParameter.From(entity.parameter_list);
        EquipSkillData = EquipSkillData.From(entity.skill_data);
        EquipSellData = entity.sell_data is { } sale ? new(sale.get_currency, sale.get_coin) : default;
        return SetEquipEnchantFrameSkillPairModels(entity.enchant_frame_list, entity.lottery_skill_enchant_list);
    }

    /// <summary>Fills the model with a piece of equipment that is a reward.</summary>
    public EquipDataModel InjectData(DetailEquipDataEntity entity, int id, int rarity, string name, string illustId)
    {
        SetKind(id, name, entity.equip_part, entity.equip_type, illustId, rarity);
        EquipLevel = entity.lv;
        return this;
    }

    /// <summary>
    /// Fills the model with a kind of equipment and the phases of its growth. <see cref="AtPhase"/> returns its values at one of these
    /// phases.
    /// </summary>
    public EquipDataModel InjectData(EquipDetailEntity entity)
    {
        SetKind(entity.equip_id, entity.equip_name, entity.equip_part, entity.equip_type, entity.illust_id, entity.rarity);
        (ExclusiveUnitId, ExclusiveUnitName) = (entity.exclusive_unit_id, entity.exclusive_unit_name ?? "");
        (ExclusiveUnitIllustId, ExclusiveUnitInitRarity) = (entity.exclusive_unit_illust_id, entity.exclusive_unit_init_rarity);
        return SetGrowth(entity.max_limit_break_count, entity.max_resonance_count, entity.phase_status_list);
    }

    /// <summary>
    /// Fills the model with an entry of the picture book. <see cref="AtPhase"/> returns its values at one phase of its growth.
    /// </summary>
    public EquipDataModel InjectData(PictureBookEquipEntity entity)
    {
        NoticeFlg = entity.notice_flg.IsSet();
        IsGetFlg = entity.is_get.IsSet();
        SetKind(entity.equip_id, entity.equip_name, entity.equip_part, entity.equip_type, entity.illust_id, entity.rarity);
        (ExclusiveUnitId, ExclusiveUnitName) = (entity.exclusive_unit_id, entity.exclusive_unit_name ?? "");
        return SetGrowth(entity.max_limit_break_count, entity.max_resonance_count, entity.phase_status_list);
    }

    /// <summary>
    /// Sets the enchantment slots, each with the range of its value. If one of the two lists is missing, nothing changes.
    /// </summary>
    public EquipDataModel SetEquipEnchantFrameSkillPairModels(
        EquipEnchantFrameEntity[]? frames,
        EquipEnchantFrameSkillEffectEntity[]? ranges
    )
    {
        if (frames is not null && ranges is not null)
            EquipEnchantFrameSkillPairModels = new EnchantRanges(ranges).Pair(frames);
        return this;
    }

    /// <summary>Returns a copy of the piece with the values of one phase of its growth.</summary>
    public EquipDataModel AtPhase(EquipPhaseStatusData phase)
    {
        var grown = Copy();
        (grown.EquipLevel, grown.MaxEquipLevel) = (phase.Lv, phase.MaxLv);
        (grown.LimitBreakCount, grown.ResonanceCount) = (phase.LimitBreakCount, phase.ResonanceCount);
        (grown.EquipParameters, grown.EquipSkillData) = (phase.Parameters, phase.SkillData);
        grown.IsEquipAwake = phase.ResonanceCount > 0;
        return grown;
    }

    void SetKind(int id, string name, int part, int type, string illustId, int rarity) =>
        (Id, EquipName, EquipPart, EquipType, EquipIllustId, EquipRarity) = (
            id,
            name,
            (EquipPartType)part,
            (EquipType)type,
            illustId,
            rarity
        );

    EquipDataModel SetGrowth(int maxLimitBreakCount, int maxResonanceCount, PictureBookEquipPhaseStatusEntity[]? phases)
    {
        (MaxLimitBreakCount, MaxResonanceCount) = (maxLimitBreakCount, maxResonanceCount);
        PhaseStatusDatas = [.. (phases ?? []).Select(EquipPhaseStatusData.From)];
        return this;
    }
}
