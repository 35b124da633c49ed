/*
 * Fills the protocol's gacha entities from the static tables, the player's progress and the
 * current holdings. Describe is the centre: it builds the whole entry for one gacha and calls the
 * smaller methods for points, tickets, trades and selectable characters. Drawn and DrawEndpoints
 * also use parts of it for the result of a draw. Apart from the mark that Describe sets, the
 * methods here only read, so their numbers are those at the time of the call, and anything paid or
 * granted must come before.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts a gacha into the entities of the protocol.</summary>
static class GachaEntities
{
    /// <summary>Describes a gacha, and marks it as shown, so that the player can draw from it as it is now.</summary>
    public static GachaDataEntity Describe(this Call call, OpenGacha open, IEnumerable<GachaTrade> trades)
    {
        Gacha gacha = open.Gacha;
        // Drawn.Tell comes through here too when it offers another draw, so the player can repeat
        // from the result screen without opening the list again.
        open.MarkShown();
        // Missing parts are sent as fixed values and not left out: -1 for no stamp card or shop,
        // an empty entity for no points or ticket. The step counts from 1, so StepIndex 0 becomes
        // 1, and 0 means that the gacha has no steps. The trade list holds only what the caller
        // passed, which after a draw is just the trade for repeating.
        return new GachaDataEntity
        {
            gacha_id = gacha.Id,
            gacha_type = (int)gacha.Kind,
            gacha_name = gacha.Name,
            now_step_count = gacha.Kind == GachaKind.StepUp ? open.StepIndex + 1 : 0,
            bg_id = gacha.Art,
            banner_id = gacha.Banner,
            gacha_stamp_card_id = gacha.StampCard ?? -1,
            gacha_point_data = gacha.Points is { } points ? Points(ItemTable.Get(points.Item), open.Points) : new(),
            shop_id = gacha.Points?.Shop ?? -1,
            available_for_exchange_flg = CanExchange(call, gacha.Points).AsFlag(),
            notice_flg = (!open.Progress.IsSeen).AsFlag(),
            period_data = call.PeriodOf<PeriodEntity>(gacha.Period),
            trade_list = [.. trades.Select(trade => call.Trade(open, trade))],
            pick_up_unit_list = [.. open.PickUps.Select(id => new GachaPickupCharaEntity { unit_id = id })],
            pick_up_gacha_ticket_data = gacha.Ticket is { } ticket ? Ticket(call, ticket, gacha.Period) : new(),
            exist_unit_detail = (open.PickUps.Length > 0).AsFlag(),
            is_select_pick_up = (gacha.Choice > 0).AsFlag(),
            select_pick_up_count = gacha.Choice,
            select_unit_list = [.. open.Progress.Chosen.Select(call.Candidate)],
            is_lottery = (gacha.Lottery is not null).AsFlag(),
            have_lottery_count = gacha.Lottery is null ? 0 : call.Held(gacha.Lottery.Item),
            lottery_illust_id = gacha.Lottery is null ? "" : ItemTable.Get(gacha.Lottery.Item).Illust,
        };
    }

    /// <param name="row">Null gives empty dates.</param>
    public static T PeriodOf<T>(this Call call, string? row)
        where T : PeriodEntity, new() =>
        row is not null && call.RunOf(row) is var run
            ? new() { start_date = TimeText.Exact(run.FirstMinute), end_date = TimeText.Exact(run.LastMinute) }
            : new();

    static GachaPointDataEntity Points(Item item, int held) =>
        new()
        {
            item_type = (int)item.Class,
            item_id = item.Id,
            item_name = item.Name,
            item_count = held,
            illust_id = item.Illust,
        };

    /// <summary>
    /// Returns whether the player can exchange points for something. Only products with a limited stock count; otherwise the badge would
    /// never go away.
    /// </summary>
    internal static bool CanExchange(Call call, GachaToken? points) =>
        points is not null
        && call.Held(points.Item) > 0
        && call.FindShop(points.Shop) is { } shop
        && shop.Products.Any(product =>
            (call.StockOf(shop, product) > 0 || BringsSomebodyNew(call, product)) && call.CanPay(product.Price)
        );

    /// <summary>
    /// Lets a product with unlimited stock count in CanExchange while the player lacks one of its
    /// characters. If it gives A and B and the player owns A, it still counts; once both are owned
    /// it doesn't, and the badge can go away. Gifts of other kinds are ignored here.
    /// </summary>
    static bool BringsSomebodyNew(Call call, Product product) =>
        product.Stock == Product.Unlimited && product.Gives.Any(gift => gift.Kind == RewardKind.Character && call.Held(gift) == 0);

    static GachaPickupTicketEntity Ticket(Call call, GachaToken ticket, string? period)
    {
        Item item = ItemTable.Get(ticket.Item);
        // Null for a permanent gacha, which leaves both date texts empty. Otherwise it is the last
        // minute of the run; after the run, EndedGachas converts unspent tickets if the token says
        // what they become.
        DateTime? end = period is null ? null : call.RunOf(period).LastMinute;
        return new GachaPickupTicketEntity
        {
            shop_id = ticket.Shop,
            cost_type = (int)item.Class,
            item_type = (int)item.Class,
            item_id = item.Id,
            item_name = item.Name,
            item_count = call.Held(item.Id),
            illust_id = item.Illust,
            end_date = end is null ? "" : TimeText.Exact(end.Value),
            limit_date_text = end is null ? "" : TimeText.Until(end.Value),
        };
    }

    /// <summary>
    /// Describes one button with its price, its limits and how often it was used. The gacha is
    /// needed as well, because the lottery text and the number of tickets held depend on it.
    /// </summary>
    static GachaTradeDataEntity Trade(this Call call, OpenGacha open, GachaTrade trade)
    {
        Item cost = ItemTable.Get(trade.Price.Id);
        // Without a lottery the right side is null, which equals no id, so nothing is found and
        // the lottery texts stay off.
        Reward? lots = Array.Find(trade.Extras, extra => extra.Id == open.Gacha.Lottery?.Item);
        // The remaining count stops at 0: a stock of 10 with 3 uses leaves 7, and a trade whose
        // uses exceed its stock doesn't go negative. A trade's own topic takes precedence over the
        // number of tickets held, which only a ticket gacha without a topic shows. The free mark
        // disappears as soon as the trade is used up.
        return new GachaTradeDataEntity
        {
            trade_id = trade.Id,
            gacha_count = trade.Count,
            daily_limit_count = trade.DailyLimit,
            limit_count = trade.Limit,
            daily_exec_count = open.UsedToday(trade),
            exec_count = open.Used(trade),
            stock_count = trade.Stock,
            remain_exec_count = Math.Max(0, trade.Stock - open.Used(trade)),
            cost_type = (int)cost.Class,
            cost_id = cost.Id,
            cost_count = trade.Price.Count,
            cost_illust_id = cost.Illust,
            button_name = trade.Name,
            button_detail = trade.Topic.Length == 0 && open.Gacha.Kind == GachaKind.Ticket ? $"所持 {call.Held(cost.Id)}枚" : trade.Topic,
            button_color_type = trade.IsSpecial ? 2 : 1,
            is_display_lottery_text = (lots is not null).AsFlag(),
            is_display_lottery_attention_text = lots is null ? "" : $"おまけで{ItemTable.Get(lots.Id).Name}が{lots.Count}枚もらえます",
            free_1_series = (trade.IsFree && !open.IsUsedUp(trade)).AsFlag(),
        };
    }

    /// <summary>
    /// Describes a character whom the player can choose as a pick-up, and whether they own her
    /// already.
    /// </summary>
    public static SelectUnitEntity Candidate(this Call call, int id)
    {
        Character who = CharacterTable.Get(id);
        // Camps must have at least one entry, since the first is also sent alone; an empty list
        // would throw here. The start date is midnight of the day she was added, or empty if no
        // day is known.
        return new SelectUnitEntity
        {
            character_id = who.CharacterId,
            unit_id = id,
            unit_illust_id = id,
            character_name = who.Name,
            unit_name = who.Nickname,
            rarity = who.Rarity,
            attr_type = (int)who.Attribute,
            role = (int)who.Role,
            camp = (int)who.Camps[0],
            camp_list = [.. who.Camps.Select(camp => (int)camp)],
            character_name_kana = who.Reading,
            attack_type = (int)who.Attack,
            affiliation = (int)who.Affiliation,
            start_date = who.Added is { } day ? TimeText.Exact(day.ToDateTime(TimeOnly.MinValue)) : "",
            is_have = (call.Held(Reward.Character(id)) > 0).AsFlag(),
        };
    }

    /// <summary>Both kinds of stones and every other item that the trades cost, with the number held.</summary>
    public static T[] CostItems<T>(this Call call, IEnumerable<GachaTrade> trades)
        where T : GachaCostItemEntity, new() =>
        [
            .. ((int[])[ItemTable.Stone, ItemTable.PaidStone])
                .Union(trades.Select(trade => trade.Price.Id))
                .Select(ItemTable.Get)
                .Select(item => new T
                {
                    // Union has already dropped repeated ids and kept the order, so the stones
                    // come first and a trade that costs stones adds no second row. Without any
                    // trades, the rows of the stones remain.
                    cost_type = (int)item.Class,
                    item_type = (int)item.Class,
                    item_id = item.Id,
                    item_name = item.Name,
                    item_count = call.Held(item.Id),
                    illust_id = item.Illust,
                }),
        ];

    /// <summary>
    /// The id is looked up in the item table whatever kind the reward has, so this is only for
    /// rewards that are items. The count comes from the reward, not from what the player holds.
    /// </summary>
    public static T Extra<T>(Reward items)
        where T : GachaExtraEntity, new()
    {
        Item item = ItemTable.Get(items.Id);
        return new T
        {
            item_id = item.Id,
            item_name = item.Name,
            item_count = items.Count,
            item_rarity = item.Rarity,
            item_illust_id = item.Illust,
        };
    }
}
