/*
 * Defines two exchanges for raising a character's level: one reads the current state and the
 * further levels, the other spends materials. The answer to the second inherits all fields of the
 * first, so a screen can refresh from either, and it adds rewrite_unit_data for the character
 * itself.
 */
namespace VEM.Network.Domain;

public class LvStrengthenRequestEntity : UnitIdRequest, IRequest<UnitLvStrengthenRepository>;

public class UnitLvStrengthenRepository : IResult
{
    public UnitLvStrengthenEntity result = new();
}

public class UnitLvStrengthenEntity
{
    public int lv;
    public int lv_limit_count;
    public int max_lv;
    public int total_exp;
    public int current_exp;
    public int max_exp;

    /// <summary>Without <see cref="hp_love_bonus"/>; attack likewise.</summary>
    public int hp;
    /// <summary>
    /// Add this to hp for the full value: 1000 and a bonus of 50 make 1050.
    /// </summary>
    public int hp_love_bonus;
    public int attack;
    public int attack_love_bonus;
    public int power;
    public int move_type;
    public int move_value;

    /// <summary>0 while the quest that yields the materials is locked.</summary>
    public int is_release_contents;
    public string contents_unlock_condition_text = "";

    /// <summary>One row for each level above the current one, lowest first.</summary>
    public LvGrowthEntity[] lv_list = [];
    public MaterialEntity[] mtrl_list = [];
}

/// <summary>
/// Rows start above the current level, so the index is not the level: at level 10, row 0 is level
/// 11 and row 4 is level 15.
/// </summary>
public class LvGrowthEntity
{
    public int lv;
    public int start_total_exp;
    public int next_lv_exp;
    public int diff_hp;
    public int diff_attack;
}

public class LvStrengthenExecRequestEntity : IRequest<UnitLvStrengthenExecRepository>
{
    public int unit_id;
    /// <summary>
    /// The request names items and amounts but no target level, so the level reached has to be read
    /// from lv in the answer.
    /// </summary>
    public LvStrengthenExecMaterialEntity[] mtrl_list = [];
}

public class LvStrengthenExecMaterialEntity : GrowthUseItemEntity;

public class UnitLvStrengthenExecRepository : IResult
{
    public UnitLvStrengthenExecEntity result = new();
}

/// <summary>The values after the level-up.</summary>
public class UnitLvStrengthenExecEntity : UnitLvStrengthenEntity
{
    public UnitRewriteDataEntity rewrite_unit_data = new();
}

/// <summary>
/// Keeps the love bonus apart as well: status_data has base_data for the level and add_love_lv for
/// the bonus.
/// </summary>
public class UnitRewriteDataEntity
{
    public int lv;
    public int max_lv;
    public int total_exp;
    public int current_exp;
    public int max_exp;
    public int power;
    public int team_hp;
    public UnitStatusEntity status_data = new();
}
