namespace VEM.Network.Domain;

/// <summary>Clears a stage several times without fighting.</summary>
public class BattleSkipRequestEntity : IRequest<BattleSkipRepository>
{
    public int stage_id;
    public int exec_count;
    public int team_id;
    public BattleStartEquipAutoSell equip_auto_sell_setting = new();
}

public class BattleSkipRepository : IResult
{
    public BattleSkipResultEntity result = new();
}

public class BattleSkipResultEntity
{
    public int get_user_exp;
    public int get_currency;
    public BattleSkipCurrencyEntity currency_detail = new();
    public BattleSkipUserDataEntity user_data = new();
    public BattleEndDropEntity[] drop_reward_list = [];

    /// <summary>Whether some rewards exceeded the maximum that the player can have.</summary>
    public int have_count_over;
    public int active_box_gacha;
    public int valid_popup;
    public int cancel_skip_count;

    /// <summary>The background of the stage's battles; empty if the answer doesn't contain it.</summary>
    public string bg_id = "";

    /// <summary>The members of the team.</summary>
    public int[] unit_illust_id_list = [];
}

public class BattleSkipCurrencyEntity
{
    public string item_name = "";
    public string illust_id = "";
    public int rarity;
    public string detail = "";
    public int have_count;
}

public class BattleSkipUserDataEntity
{
    public BattleSkipUserDataParamEntity before = new();
    public BattleSkipUserDataParamEntity after = new();
}

public class BattleSkipUserDataParamEntity : BattleEndUserDataEntity;
