/*
 * Builds what the client shows of shops, products, rewards and prices, as they stand for one
 * player at the time of the call. Describe for a shop calls Describe for its products, which turns
 * the goods of one exchange into detail rows and borrows the name, text and equipment data from
 * the first row where the product has none of its own. CostsOf separately lists the balances for
 * the prices. No player's data is kept here, so entities built before a sale are out of date after
 * it. Pass in shops from OpenShops or FindShop, because their products already have this player's
 * prices.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts shops, products and prices into the entities of the protocol.</summary>
public static class ShopEntities
{
    /// <summary>
    /// Sent as the start date of products without an Added date, so that the field is filled for
    /// them too.
    /// </summary>
    static readonly string firstDay = StartOf(new DateOnly(2025, 4, 1));

    /// <summary>The protocol's <c>cost_type</c>.</summary>
    enum CostKind
    {
        Stone = 1,
        Item = 2,
        /// <summary>
        /// For prices that free stones can't pay; a price in Stone accepts both kinds.
        /// </summary>
        PaidStone = 99,
    }

    /// <summary>
    /// The last day is still a day of sale, so the end is given as 23:59 on it: a run that ends on
    /// the 10th in a shop that lingers for 2 days gives the 12th, 23:59. Permanent shops get "" for
    /// both time texts.
    /// </summary>
    public static ShopEntity Describe(this Call call, Storefront shop) =>
        new()
        {
            shop_id = shop.Id,
            shop_name = shop.Name,
            shop_end_text = shop.LastDay(call) is { } last ? TimeText.Until(last.ToDateTime(new TimeOnly(23, 59))) : "",
            banner_id = shop.Banner,
            banner_text = call.DaysLeftOf(shop),
            notice_flg = call.IsNew(shop).AsFlag(),
            product_list = [.. shop.Products.Select(product => call.Describe<ProductEntity>(shop, product))],
            move_button = ButtonOf(call, shop),
            display_caution_flg = (shop.CautionFrom > 0).AsFlag(),
            cost_count_caution_limit = shop.CautionFrom,
            order_no = shop.Order,
        };

    /// <summary>No button leads to a camp that is still locked.</summary>
    static MoveButtonEntity ButtonOf(Call call, Storefront shop) =>
        shop.Link.Move == MoveType.Camp && call.LockOf(QuestKind.Camp) is not null
            ? new()
            : new()
            {
                move_type = (int)shop.Link.Move,
                move_value = shop.Link.Id,
                move_value_2 = shop.Link.Kind,
            };

    /// <returns>"" for a permanent shop.</returns>
    internal static string DaysLeftOf(this Call call, Storefront shop) =>
        shop.LastDay(call) is { } last ? TimeText.DaysLeft(call.EndOf(last), call.Now) : "";

    /// <typeparam name="T">The product's entity; features can use a subclass with additional fields.</typeparam>
    public static T Describe<T>(this Call call, Storefront shop, Product product)
        where T : ProductEntity, new()
    {
        // GoodsOf has already set the expiry dates that the goods would get if they were bought
        // now, so the rows can show them.
        ProductDetailEntity[] rows = [.. call.GoodsOf(product).Select(call.AsProductDetail)];
        // Null if the product gives nothing. Storefront's check reports such a product, but the
        // fallbacks below still yield an entity for it.
        ProductDetailEntity? first = rows.FirstOrDefault();
        // Without a name of its own, a product that gives 10 of a reward is called by the reward's
        // name and "×10"; for a single one the count is left out. Both stock fields are -1 for an
        // unlimited product. In a shop of five, order_no runs from 5 for the first product to 1
        // for the last. The position is found by id, so a copy with another price still matches.
        var entity = new T
        {
            product_id = product.Id,
            product_name = product.Name
                ?? (first?.reward_count > 1 ? $"{first.reward_name} ×{first.reward_count}" : first?.reward_name ?? ""),
            product_name_kana = product.Reading,
            product_detail = product.Text ?? first?.detail ?? "",
            stock_reset_text = RefillText(product.Refill),
            is_new = call.IsNew(shop, product).AsFlag(),
            is_feature = product.IsFeatured.AsFlag(),
            now_stock = call.StockOf(shop, product),
            max_stock = product.Stock,
            illust_id = product.Picture,
            limit_time = product.Turn is { } turn ? TimeText.HoursLeft(turn.End - call.Now) : "",
            cost_type = (int)KindOf(product.Price.Id),
            cost_id = product.Price.Id,
            cost_count = product.Price.Count,
            // The client sorts by this number in descending order.
            order_no = shop.Products.Length - Array.FindIndex(shop.Products, each => each.Id == product.Id),
            start_date = product.Added is { } added ? StartOf(added) : firstDay,
            equip_limit_break_count = first?.equip_limit_break_count ?? 0,
            product_detail_list = rows,
        };
        // The first reward alone decides whether a character is shown. For goods that belong to no
        // character, the unit fields keep their defaults.
        if (product.Gives is [var main, ..] && CharacterOf(main) is { } who)
            AddCharacter(entity, who, main.Kind, isOwned: call.Held(Reward.Character(who.Id)) > 0);
        return entity;
    }

    /// <summary>A link to the shop that sells a character's exclusive equipment; zeros if she has none.</summary>
    internal static ExclusiveEquipShopEntity LinkToOwnEquipment(int character) =>
        EquipmentTable.All.FirstOrDefault(kind => kind.Owner == character) is { } own
        && ShopTable.Selling(Reward.Equipment(own.Id)) is var (shop, product)
            ? new() { shop_id = shop, product_id = product }
            : new();

    /// <summary>
    /// Midnight at the start of the day, since products only have a date.
    /// </summary>
    static string StartOf(DateOnly day) => TimeText.Exact(day.ToDateTime(TimeOnly.MinValue));

    /// <summary>
    /// Tells the player whether the stock is renewed daily, weekly, monthly or, for any other
    /// calendar row, regularly. The text is also empty for stock that comes back when the shop
    /// opens again, because that has no row of its own.
    /// </summary>
    static string RefillText(string? row) =>
        row switch
        {
            null => "",
            Calendar.Day => "毎日更新",
            Calendar.Week => "毎週更新",
            Calendar.Month => "毎月更新",
            _ => "定期更新",
        };

    /// <summary>The character who is the reward, or to whom its pieces or equipment belong.</summary>
    static Character? CharacterOf(Reward thing) =>
        thing.Kind switch
        {
            RewardKind.Character => CharacterTable.Find(thing.Id),
            RewardKind.Equipment => CharacterTable.Find(EquipmentTable.Get(thing.Id).Owner),
            RewardKind.Item => CharacterTable.OfPiece(thing.Id),
            _ => null,
        };

    /// <summary>
    /// The two ownership flags concern goods for a character whom the player already has: pieces
    /// set one, equipment the other, and the character herself neither. Camps must have at least
    /// one entry, because the first is also sent as the main camp.
    /// </summary>
    static void AddCharacter(ProductEntity entity, Character who, RewardKind sold, bool isOwned)
    {
        entity.is_equip_unit_have = (isOwned && sold == RewardKind.Equipment).AsFlag();
        entity.is_piece_unit_have = (isOwned && sold == RewardKind.Item).AsFlag();
        entity.unit_init_rarity = who.Rarity;
        entity.unit_attr_type = (int)who.Attribute;
        entity.unit_role = (int)who.Role;
        (entity.unit_camp, entity.unit_camp_list) = ((int)who.Camps[0], [.. who.Camps.Select(camp => (int)camp)]);
        (entity.unit_attack_type, entity.unit_affiliation) = ((int)who.Attack, (int)who.Affiliation);
    }

    /// <summary>
    /// Used both for goods on offer and for rewards just received, so it depends on the reward
    /// alone and not on a product or shop.
    /// </summary>
    public static ProductDetailEntity AsProductDetail(this Call call, Reward reward)
    {
        Description thing = call.Describe(reward);
        // CharacterTable is asked only if the reward is a character, because the id of another
        // kind of reward belongs to a different table.
        var row = new ProductDetailEntity
        {
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_count = thing.Count,
            have_count = thing.Held,
            reward_name = thing.Name,
            rarity = thing.Rarity,
            illust_id = thing.Illust,
            detail = thing.Text,
            attr_type = (int)thing.Attribute,
            role = (int)thing.Role,
            is_group_item = thing.IsPack.AsFlag(),
            is_boy = (reward.Kind == RewardKind.Character && CharacterTable.Get(reward.Id).IsBoy).AsFlag(),
            equip_data = thing.Equipment,
        };
        // Rewards without an expiry date leave these fields at their defaults. For the others, the
        // same end is written as a point in time and as the days left from now.
        if (reward.Until is { } end)
        {
            (row.end_date, row.limit_date_text) = (TimeText.LastMinute(end), TimeText.DaysLeft(end, call.Now));
            row.is_expiration_alert = (call.IsSoon(end)).AsFlag();
        }
        // Where the kind of reward names something to be given instead, its picture and count are
        // sent along; otherwise both fields stay unset.
        if (Holding.Of(reward.Kind).Instead(reward.Id) is { } instead)
            (row.convert_item_illust_id, row.convert_item_count) = (call.Describe(instead).Illust, instead.Count);
        // CharacterOf finds somebody for an item only if it is a character's piece, so ordinary
        // items get no list of rarity steps.
        if (reward.Kind == RewardKind.Equipment)
            AddEquipment(call, row, EquipmentTable.Get(reward.Id));
        else if (reward.Kind == RewardKind.Item && CharacterOf(reward) is { } who)
            row.unit_rarity_up_cost_list = CharacterShops.StepsOf(call, who);
        return row;
    }

    /// <summary>Adds the details of the player's best piece of this equipment.</summary>
    static void AddEquipment(Call call, ProductDetailEntity row, Equipment kind)
    {
        // Tuples compare from left to right: a piece with resonance 1 and no limit breaks beats an
        // awakened one with resonance 0 and 4 limit breaks. If the player has none, best is null
        // and the counts become 0, while the maximums still come from the equipment itself.
        OwnedEquipment? best = call
            .Player.Get<EquipmentBook>()
            .Pieces.Where(piece => piece.Id == kind.Id)
            .MaxBy(piece => (piece.Resonance, piece.IsAwakened, piece.LimitBreaks));
        (row.equip_unit_illust_id, row.equip_unit_init_rarity) = (kind.Owner, CharacterTable.Find(kind.Owner)?.Rarity ?? 0);
        (row.equip_limit_break_count, row.equip_max_limit_break_count) = (best?.LimitBreaks ?? 0, kind.Grade.MaxLimitBreaks);
        (row.equip_resonance_count, row.equip_max_resonance_count) = (best?.Resonance ?? 0, kind.MaxResonance);
        row.is_equip_awake = (best?.IsAwakened ?? false).AsFlag();
    }

    /// <summary>How many the player has of each item that these products cost. Paid stones are listed together with free ones.</summary>
    public static CostEntity[] CostsOf(this Call call, IEnumerable<Product> products) =>
        [
            .. products
                .SelectMany<Product, int>(product =>
                    product.Price.Id == ItemTable.Stone ? [ItemTable.Stone, ItemTable.PaidStone] : [product.Price.Id]
                )
                .Distinct()
                .Select(item => Cost(call.Describe(Reward.Item(item)))),
        ];

    /// <summary>
    /// The count is what the player holds, not a price. CostsOf calls this once for each distinct
    /// item, so two products that cost stones and one that costs another item give three entries:
    /// free stones, paid stones and the item.
    /// </summary>
    static CostEntity Cost(Description item) =>
        new()
        {
            cost_type = (int)KindOf(item.Id),
            item_type = (int)item.ItemClass,
            item_id = item.Id,
            item_name = item.Name,
            item_count = item.Held,
            illust_id = item.Illust,
            rarity = item.Rarity,
            detail = item.Text,
        };

    /// <summary>
    /// Products and balances both use this mapping, so their cost_type agrees for the same item. It
    /// expects the id of an item; Storefront's check reports prices of another kind, whose ids
    /// could be mistaken for items.
    /// </summary>
    static CostKind KindOf(int item) =>
        item switch
        {
            ItemTable.Stone => CostKind.Stone,
            ItemTable.PaidStone => CostKind.PaidStone,
            _ => CostKind.Item,
        };
}
