namespace VEM.Network.Domain;

public class SisterActiveSkillData
{
    public int active_skill_id;
    public int lv;
    public int max_lv;
    public int skill_type;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;

    /// <summary>All further levels, in ascending order.</summary>
    public SisterActiveSkillNextLevelData[] next_lv_list = [];
}

public class SisterActiveSkillNextLevelData
{
    public int lv;
    public int skill_type;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;
    public int is_strengthen;
    public SisterCostItemData[] cost_item_list = [];
}

public class SisterSupportSkillData
{
    public int support_skill_id;
    public int lv;
    public int max_lv;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;

    /// <summary>All further levels, in ascending order.</summary>
    public SisterSupportSkillNextLevelData[] next_lv_list = [];
}

public class SisterSupportSkillNextLevelData
{
    public int lv;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;
    public int is_strengthen;
    public SisterCostItemData[] cost_item_list = [];
}

/// <summary>The extra ability, which is released once and has no levels.</summary>
public class SisterExtraSupportSkillData
{
    public int extra_support_skill_id;

    /// <summary>Above 0 if the ability has been released.</summary>
    public int extra_support_skill_flg;

    /// <summary>Above 0 if the player has enough to pay for the release.</summary>
    public int is_release;
    public ReleaseSkillData release_skill_data = new();
}

public class ReleaseSkillData
{
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;
    public SisterCostItemData[] cost_item_list = [];
}

public class SisterCostItemData
{
    public int item_id;
    public int cost_count;
    public string item_name = "";
    public string detail = "";
    public int rarity;
    public int have_count;
    public string illust_id = "";
}
