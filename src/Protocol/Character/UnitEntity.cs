namespace VEM.Network.Domain;

/// <summary>One character as the server sends it.</summary>
public class UnitEntity
{
    /// <summary>The player who lends the character; 0 for the player's own.</summary>
    public int friend_user_id;
    public int is_used;
    public int is_prohibited;
    public int effect_rate;

    /// <summary>The id of the player's own copy of this character's card.</summary>
    public int u_unit_id;
    public int unit_id;
    public int character_id;
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
    public string character_name = "";
    public string character_name_kana = "";
    public string unit_name = "";
    public int rarity;
    public int max_rarity;
    public int attr_type;
    public int role;
    public int camp;
    public int[] camp_list = [];
    public int affiliation;
    public int lv_limit_count;
    public int lv;
    public int max_lv;
    public int core_lv;
    public int max_core_lv;
    public int total_exp;
    public int current_exp;
    public int max_exp;
    public int love_lv;
    public int max_love_lv;
    public int total_love_exp;
    public int current_love_exp;
    public int max_love_exp;
    public int power;
    public int team_hp;
    public string full_name = "";
    public string birthday = "";
    public int constellation;
    public string guardian_star = "";
    public int school_year;
    public string committee = "";
    public string club = "";
    public string hobby = "";
    public string cv = "";
    public string profile = "";
    public UnitStatusEntity status_data = new();
    public SpecificGaugeDataEntity specific_gauge_data = new();
    public SkillEntity[] skill_data = [];
    public UnitUniqueSkillData[] unique_skill_data = [];
    public EquipListEntity[] equip_data = [];
    public UnitResistData resist_data = new();

    /// <summary>The weapon kinds that the character is specialised in.</summary>
    public int[] sp_equip_types = [];
    public int notice_flg;
    public TabCharaDetailBatchDataEntity tab_batch_data = new();
    public ThemeEventBuffEntity[] buff_effect = [];
    public ExclusiveEquipShopEntity exclusive_exchange_shop_data = new();
    public StrengthenFlagEntity strengthen_flag_list = new();
    public UnitBaseStatusDataEntity base_status_data = new();

    /// <summary>A shallow copy: nested records and arrays are shared.</summary>
    public UnitEntity Clone() => (UnitEntity)MemberwiseClone();
}

public class UnitUniqueSkillData
{
    public int skill_id;
    public string skill_name = "";
    public string detail = "";
    public int is_unlock;
    public string unlock_condition = "";
}

/// <summary>The badges on the growth tabs of the character's detail screen, each shown when above 0.</summary>
public class TabCharaDetailBatchDataEntity
{
    public int ex_skill_stren_batch;
    public int lv_limit_batch;
    public int limit_break_batch;
}

/// <summary>Which growth steps are open. The character filter reads the flags by position, so their order is fixed.</summary>
public class StrengthenFlagEntity
{
    public int ex_skill_stren_flag;
    public int lv_limit_flag;
    public int limit_break_flag;
    public int core_lv_flag;
}

/// <summary>Where the character's exclusive equipment is exchanged.</summary>
public class ExclusiveEquipShopEntity
{
    public int shop_id;
    public int product_id;
}
