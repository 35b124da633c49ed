namespace VEM.Gacha;

/// <summary>The kinds of gachas. The protocol's values are higher by 1.</summary>
public enum GachaType
{
    Nomal = 0,
    Stepup = 1,
    Ticket = 2,
    SelectPickup = 3,
    tutorial = 90,
}

/// <summary>What the header of a gacha shows.</summary>
public enum GachaHeaderType
{
    /// <summary>The item that the gacha costs, and the gacha's points.</summary>
    Nomal = 0,
    JewelGacha = 1,
    ItemGacha = 2,
}

/// <summary>One of the gachas that are available now.</summary>
/// <param name="stampCard">The gacha's stamp card; null if it has none.</param>
public sealed class GachaModel(GachaDataEntity gacha, GachaPurse purse, GachaStampCardDataModel? stampCard)
{
    public int GachaId => gacha.gacha_id;
    public string GachaName => gacha.gacha_name;
    public GachaType GachaType => (GachaType)(gacha.gacha_type - 1);

    /// <summary>The current step of a step-up gacha; 0 for other gachas.</summary>
    public int StepCount => gacha.now_step_count;
    public GachaDetailModel[] GachaDetailList { get; } = [.. gacha.trade_list.Select(trade => new GachaDetailModel(gacha, trade, purse))];

    /// <summary>Whether the player hasn't seen this gacha yet.</summary>
    public bool IsNew { get; set; } = gacha.notice_flg.IsSet();

    /// <summary>The period in which the gacha is available; null if it isn't limited.</summary>
    public (DateTime Start, DateTime End)? Schedule =>
        GachaDates.Read(gacha.period_data.start_date) is { } start && GachaDates.Read(gacha.period_data.end_date) is { } end
            ? (start, end)
            : null;

    public string BgId => gacha.bg_id;
    public string LogoPath => $"{GachaRootModel.GachaSpritePath}{BgId}_logo.png";
    public string BannerPath =>
        int.TryParse(gacha.banner_id, out _)
            ? "Assets/AssetBundles/Sprites/Gacha/Banner/dummy_gacha_banner_0000.png"
            : $"Assets/AssetBundles/Sprites/Banner/S/{gacha.banner_id}.png";

    public GachaPointDataEntity GachaPointData => gacha.gacha_point_data;

    /// <summary>The id of the shop that accepts the gacha's points.</summary>
    public int ShopId => gacha.shop_id;

    /// <summary>Whether the player has enough points to exchange them for something.</summary>
    public bool IsExchange => gacha.available_for_exchange_flg.IsSet();
    public GachaPickupTicketEntity PickupTicket => gacha.pick_up_gacha_ticket_data;
    public GachaStampCardDataModel? StampCard => stampCard;

    public bool IsLottery => gacha.is_lottery.IsSet();
    public int HaveLotteryCount => gacha.have_lottery_count;
    public string LotteryIllustId => gacha.lottery_illust_id;

    /// <summary>The ids of the pick-up characters.</summary>
    public int[] CharaIdList { get; private set; } = [.. gacha.pick_up_unit_list.Select(unit => unit.unit_id)];
    public bool IsExistUnitDetail { get; private set; } = gacha.exist_unit_detail.IsSet();

    public bool IsSelectPickup => gacha.is_select_pick_up.IsSet();
    public int SelectPuCount => gacha.select_pick_up_count;
    public IReadOnlyList<UnitModel> SelectUnits { get; private set; } = [.. gacha.select_unit_list.Select(Candidate)];
    public bool IsNotSetSelectedPickup => SelectPuCount > 0 && SelectUnits.Count != SelectPuCount;

    public bool CostsStones => GachaDetailList.Any(trade => trade.CostsStones);
    public GachaHeaderType HeaderType =>
        GachaPointData.item_count >= 0 ? GachaHeaderType.Nomal
        : CostsStones ? GachaHeaderType.JewelGacha
        : GachaHeaderType.ItemGacha;

    /// <summary>Stores the player's choice, and the pick-up characters that the server has returned for it.</summary>
    public void UpdateSelection(IEnumerable<UnitModel> chosen, GachaSelectUnitSaveEntity saved)
    {
        SelectUnits = [.. chosen];
        CharaIdList = [.. saved.pick_up_unit_list.Select(unit => unit.unit_id)];
        IsExistUnitDetail = CharaIdList.Length > 0;
    }

    public static UnitModel Candidate(SelectUnitEntity record)
    {
        var unit = new PickUpCandidate(isHave: record.is_have.IsSet());
        unit.InjectSelectPickUpData(record);
        return unit;
    }
}
