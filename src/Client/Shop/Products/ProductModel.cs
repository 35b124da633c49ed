using System.Globalization;

namespace VEM.Shop;

/// <summary>A product of a shop.</summary>
/// <param name="costs">The items that the shop's products cost, with the amounts that the player has.</param>
public partial class ProductModel(ProductEntity record, IEnumerable<CostEntity> costs) : PlainListItemModel(record.product_id)
{
    public const int Unlimited = -1;

    public ShopType ShopType { get; init; }

    public string ProductName => record.product_name;

    public string ProductNameKana => record.product_name_kana;

    public string ProductDetail => record.product_detail;

    public string StockResetText => record.stock_reset_text;

    public string LimitTime => record.limit_time;

    public bool IsNew { get; set; } = record.is_new != 0;

    public bool IsFeature => record.is_feature != 0;

    /// <summary>The number of exchanges that are left. It has no meaning if <see cref="IsUnlimited"/> is set.</summary>
    public int NowStock => record.now_stock;

    public int MaxStock => record.max_stock;

    public bool IsUnlimited => record.max_stock < 1;

    public bool IsSoldOut => !IsUnlimited && NowStock == 0;

    /// <summary>The path of the product's own picture; null if the icon of its first reward is shown instead.</summary>
    public string? PicturePath =>
        string.IsNullOrEmpty(record.illust_id) ? null : $"Assets/AssetBundles/Sprites/Shop/Product/{record.illust_id}.png";

    public CostType CostType => (CostType)record.cost_type;

    public bool CostsStones => CostType is CostType.Stone or CostType.PaidStone;

    /// <summary>The id of the item with which the product is paid for.</summary>
    public int CostId => record.cost_id;

    /// <summary>The price of one exchange.</summary>
    public int CostCount => record.cost_count;

    public bool IsFree => CostCount < 1;

    public Purse Purse { get; } = Purse.For(record.cost_id, costs);

    public int OrderNo => record.order_no;

    public DateTime StartDate { get; } =
        DateTime.TryParse(record.start_date, CultureInfo.InvariantCulture, out DateTime start) ? start : DateTime.MinValue;

    /// <summary>The rewards of one exchange.</summary>
    public IReadOnlyList<DetailModel> Details { get; } = [.. (record.product_detail_list ?? []).Select(DetailModel.Of)];

    /// <summary>The first reward, which represents the product. Empty if there are no rewards.</summary>
    public DetailModel Main => Details is [var first, ..] ? first : DetailModel.Nothing;

    /// <summary>Whether the player has the only character who can wear this equipment.</summary>
    public bool IsEquipUnitHave => record.is_equip_unit_have.IsSet();

    /// <summary>Whether the player has the character to whom these pieces belong.</summary>
    public bool IsPieceUnitHave => record.is_piece_unit_have.IsSet();

    public int UnitInitRarity => record.unit_init_rarity;

    public int UnitAttrType => record.unit_attr_type;

    public int[] UnitCampList { get; } = [.. (record.unit_camp_list ?? []).Prepend(record.unit_camp).Distinct()];

    public int UnitRole => record.unit_role;

    public int UnitAttackType => record.unit_attack_type;

    public int UnitAffiliation => record.unit_affiliation;

    /// <summary>The plan for this product in a bulk exchange; null if the player isn't preparing one.</summary>
    public BulkLine? Bulk { get; set; }
}
