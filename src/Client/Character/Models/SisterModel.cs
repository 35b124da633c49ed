namespace VEM.Character;

/// <summary>A sister, who supports a team from beside it. It can be filled again in place.</summary>
public class SisterModel : RosterEntry
{
    /// <summary>Sisters don't grow in stars: all are shown in this frame.</summary>
    public const int Rarity = 3;

    /// <summary>Her own title.</summary>
    public string SisterName { get; set; } = "";

    /// <summary>0 is an empty place.</summary>
    public int IllustId => Picture.GetIdValue();
    public SisterSkillModel ActiveSkillModel { get; private set; } = SisterSkillModel.Of(new SisterActiveSkillData());
    public SisterSkillModel SupportSkillModel { get; private set; } = SisterSkillModel.Of(new SisterSupportSkillData());
    public SisterExSupportSkillModel ExSupportSkillModel { get; private set; } = SisterExSupportSkillModel.Of(null);

    /// <summary>Until when a borrowed one may be used.</summary>
    public string RentalLimitText { get; set; } = "";

    /// <summary>She stands in the list of those that can be borrowed, where none needs a mark for it.</summary>
    public bool IsSelectList { get; set; }

    /// <summary>Whether the player owns her, where a list shows others too.</summary>
    public bool IsHave { get; set; }

    public static SisterModel Of(SisterEntity? entity)
    {
        var sister = new SisterModel();
        sister.InjectData(entity);
        return sister;
    }

    /// <summary>No record makes it an empty place.</summary>
    public void InjectData(SisterEntity? entity)
    {
        entity ??= new SisterEntity();
        SetIdValue(entity.sister_unit_id);
        (U_UnitId, CharaId) = (entity.u_sister_unit_id, entity.character_id);
        (Name, NameKana, SisterName) = (entity.character_name, entity.character_name_kana, entity.sister_name);
        (Attribute, Role, Union, EffectRate) = (entity.attr_type, entity.role, entity.camp, entity.effect_rate);
        (NoticeFlg, IsUsed) = (entity.notice_flg > 0, entity.is_used > 0);
        (IsRental, RentalLimitText) = (entity.is_rental > 0, entity.limit_date_text);
        Picture.SetId(entity.unit_illust_id).SetThumbPattern(CharaThumbPattern.Default).SetTransformed(true);
        ActiveSkillModel = SisterSkillModel.Of(entity.active_skill_data);
        SupportSkillModel = SisterSkillModel.Of(entity.support_skill_data);
        ExSupportSkillModel = SisterExSupportSkillModel.Of(entity.extra_support_skill_data);
    }
}
