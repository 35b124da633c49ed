namespace VEM.Character;

/// <summary>
/// A sister, who supports a team but isn't one of its fighters. The same object can be filled with another sister's data.
/// </summary>
public class SisterModel : RosterEntry
{
    /// <summary>Sisters have no rarity. Their icons use the frame for this rarity.</summary>
    public const int Rarity = 3;

    /// <summary>The sister's title, which is shown with her name.</summary>
    public string SisterName { get; set; } = "";

    /// <summary>The id of the picture; 0 for an empty place.</summary>
    public int IllustId => Picture.GetIdValue();
    public SisterSkillModel ActiveSkillModel { get; private set; } = SisterSkillModel.Of(new SisterActiveSkillData());
    public SisterSkillModel SupportSkillModel { get; private set; } = SisterSkillModel.Of(new SisterSupportSkillData());
    public SisterExSupportSkillModel ExSupportSkillModel { get; private set; } = SisterExSupportSkillModel.Of(null);

    /// <summary>The text that says until when a borrowed sister can be used.</summary>
    public string RentalLimitText { get; set; } = "";

    /// <summary>Whether the sister is in the list of those that can be borrowed. There the mark for borrowed ones is left out.</summary>
    public bool IsSelectList { get; set; }

    /// <summary>Whether the player owns the sister, in lists that also contain others.</summary>
    public bool IsHave { get; set; }

    public static SisterModel Of(SisterEntity? entity)
    {
        var sister = new SisterModel();
        sister.InjectData(entity);
        return sister;
    }

    /// <summary>Fills the model from the server's record. Without a record, the model stands for an empty place in a team.</summary>
    public void InjectData(SisterEntity? entity)
    {
        entity ??= new SisterEntity();
        SetIdValue(entity.sister_unit_id);
        (U_UnitId, CharaId) = (entity.u_sister_unit_id, entity.character_id);
        Name = entity.character_name;
        NameKana = entity.character_name_kana;
        SisterName = entity.sister_name;
        Attribute = entity.attr_type;
        Role = entity.role;
        Union = entity.camp;
        EffectRate = entity.effect_rate;
        (NoticeFlg, IsUsed) = (entity.notice_flg.IsSet(), entity.is_used.IsSet());
        (IsRental, RentalLimitText) = (entity.is_rental.IsSet(), entity.limit_date_text);
        Picture.SetId(entity.unit_illust_id).SetThumbPattern(CharaThumbPattern.Default).SetTransformed(true);
        ActiveSkillModel = SisterSkillModel.Of(entity.active_skill_data);
        SupportSkillModel = SisterSkillModel.Of(entity.support_skill_data);
        ExSupportSkillModel = SisterExSupportSkillModel.Of(entity.extra_support_skill_data);
    }
}
