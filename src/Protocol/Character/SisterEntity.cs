namespace VEM.Network.Domain;

/// <summary>One sister as the server sends her.</summary>
public class SisterEntity
{
    public int is_rental;

    /// <summary>The id of the player's own copy of this sister's card.</summary>
    public int u_sister_unit_id;
    public int sister_unit_id;
    public int character_id;
    public string character_name = "";
    public string character_name_kana = "";
    public string sister_name = "";
    public int unit_illust_id;
    public int attr_type;
    public int role;
    public int camp;
    public int notice_flg;
    public string support_skill_detail_display = "";
    public int effect_rate;

    /// <summary>Until when a borrowed sister may be used.</summary>
    public string limit_date_text = "";
    public int is_used;
    public SisterSupportSkillData support_skill_data = new();
    public SisterActiveSkillData active_skill_data = new();
    public SisterExtraSupportSkillData extra_support_skill_data = new();
}

/// <summary>One sister of a team, as requests name her.</summary>
public class SisterRequestEntity
{
    public int sister_unit_id;
    public int is_rental;

    public SisterRequestEntity() { }

    public SisterRequestEntity(int sisterUnitId, int isRental)
    {
        sister_unit_id = sisterUnitId;
        is_rental = isRental;
    }

    public SisterRequestEntity(int sisterUnitId, bool isRental)
        : this(sisterUnitId, isRental ? 1 : 0) { }
}
