/*
 * Shows box gachas, draws prizes from them and moves the player on to the next box. Top presents
 * the boxes and marks the current run as shown; Update and Pull go through VisitShown, which
 * requires that mark, so the page has to be opened once in each run before anything can change.
 * PrizeBox holds the stock and does the drawing, while this class handles payment, rewards and
 * answers. Pull never leaves a box itself: it only reports whether that is possible, and Update
 * does it.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The box gachas. After its end, a box gacha stays open until its next run.</summary>
sealed class BoxEndpoints : IEndpoints
{
    static BoxTable Table => BoxTable.Values;

    public void Add(EndpointTable table)
    {
        table.On<BoxGachaEventRequestEntity, BoxGachaEventTopEntity>(ApiName.BoxGachaEventTop, (call, request) =>
            Top(call.VisitEvent(request.quest_id, EventKind.Box))
        );
        table.On<BoxGachaEventRequestEntity, BoxGachaEventTopEntity>(ApiName.BoxGachaEventUpdate, Update);
        table.On<BoxGachaEventExecRequest, BoxGachaEventExecEntity>(ApiName.BoxGachaEventExec, Pull);
    }

    static BoxGachaEventTopEntity Top(EventVisit visit)
    {
        (Call call, GameEvent of, PrizeBox box) = (visit.Call, visit.Event, PrizeBox.Current(visit));
        // Uses the same name and run that VisitShown checks later.
        call.MarkShown(ShownName(visit), visit.Run);
        var top = visit.Top<BoxGachaEventTopEntity>();
        top.event_id = of.Look;
        top.box_gacha_id = of.Id;
        top.event_pattern = of.Pattern;
        top.event_top_unit = visit.Host();
        // Empty while the event runs. Afterwards it is the last minute before the next run: if
        // that begins at 05:00, the box closes at 04:59.
        top.box_end_date = visit.IsRunning ? "" : TimeText.Exact(visit.Run.Next().FirstMinute.AddMinutes(-1));
        // Finds an event that uses this box, so that the client can link to it; 0 if there is
        // none.
        top.move_quest_id = EventTable.All.FirstOrDefault(source => source.Box == of.Id)?.Id ?? 0;
        (top.current_lap_count, top.is_gacha_update) = (box.Lap, box.CanBeLeft.AsFlag());
        (top.cost_item_data, top.trade_list) = (CostItem(visit), Trades());
        top.gift_list = [.. PrizeBox.All(visit).Select(each => Contents(call, each))];
        (top.effect_unit_list, top.effect_sister_unit_list) = (call.BonusCharacters(of), call.BonusSisters(of));
        return top;
    }

    static BoxGachaEventTopEntity Update(Call call, BoxGachaEventRequestEntity request)
    {
        EventVisit visit = VisitShown(call, request.quest_id);
        // The box is left before Top runs, so the answer already describes the new current box.
        PrizeBox.Current(visit).Leave();
        visit.TakeFirstView();
        return Top(visit);
    }

    static BoxGachaEventExecEntity Pull(Call call, BoxGachaEventExecRequest request)
    {
        EventVisit visit = VisitShown(call, request.quest_id);
        (PrizeBox box, int count) = (PrizeBox.Current(visit), request.exec_count);
        // Other counts than the offered ones are possible too: the client can request everything that is left.
        if (count < 1 || count > Math.Min(box.Left, Table.Pulls[^1]))
            throw Refusal.Notice("その回数は引けません。");
        // The cost is the event's first item, the same one that CostItem displays, at the table
        // price for each pull.
        call.Pay(Reward.Item(visit.Event.Items[0], Table.Price).Times(count));
        // Stored as an array because the rows are used twice, for granting and for the answer. A
        // lazy sequence would draw again on the second use.
        BoxRow[] drawn = [.. Enumerable.Range(0, count).Select(_ => box.Draw())];
        Receipt receipt = call.Grant(drawn.Select(row => RewardOf(call, row.Prize)));
        call.Did(DeedKind.BoxDrawn, visit.Event.Id, count);
        // Stock and held items are read after the payment and the draws, so the client gets the
        // remaining amounts.
        return new()
        {
            is_convert_chara_piece = receipt.IsAnyConverted.AsFlag(),
            is_item_count_limit = receipt.IsAnyBoxed.AsFlag(),
            total_remaining_stock_count = box.Left,
            is_gacha_update = box.CanBeLeft.AsFlag(),
            emission_list =
            [
                .. drawn.Select(row => Describe<BoxGachaEventResultItemEntity>(row, call.Describe(RewardOf(call, row.Prize)))),
            ],
            cost_item_data = CostItem(visit),
            trade_list = Trades(),
        };
    }

    /// <exception cref="Refusal">The event has begun anew, and the player has not seen its full boxes yet.</exception>
    static EventVisit VisitShown(Call call, int quest)
    {
        EventVisit visit = call.VisitEvent(quest, EventKind.Box);
        call.RequireShown(ShownName(visit), visit.Run);
        return visit;
    }

    /// <summary>
    /// The name contains the event id, so seeing one box gacha doesn't count for another.
    /// </summary>
    static string ShownName(EventVisit visit) => $"box {visit.Event.Id}";

    /// <summary>
    /// A prize with a number of days gets its expiry counted from this call. The copy leaves the
    /// prize in the table without a date.
    /// </summary>
    static Reward RewardOf(Call call, BoxPrize prize) =>
        prize.Days > 0 ? prize.Thing with { Until = call.AfterDays(prize.Days) } : prize.Thing;

    /// <summary>
    /// Uses the same rate as Pull: at a price of 5, ten pulls are offered for 50.
    /// </summary>
    static BoxGachaTradeListEntity[] Trades() =>
        [.. Table.Pulls.Select(count => new BoxGachaTradeListEntity { exec_count = count, cost_count = count * Table.Price })];

    static BoxGachaCostItemEntity CostItem(EventVisit visit)
    {
        Description item = visit.Call.Describe(Reward.Item(visit.Event.Items[0]));
        return new()
        {
            item_type = item.Type,
            item_id = item.Id,
            item_count = item.Held,
            illust_id = item.Illust,
        };
    }

    /// <summary>
    /// The total is the full stock of all rows, while the remaining count shrinks with draws. A row
    /// with nothing left is marked as received.
    /// </summary>
    static BoxGachaGiftListEntity Contents(Call call, PrizeBox box) =>
        new()
        {
            lap_count = box.Lap,
            total_remaining_stock_count = box.Left,
            total_max_stock_count = box.Rows.Sum(row => row.Prize.Stock),
            stock_list =
            [
                .. box.Rows.Select(row =>
                    Describe<BoxGachaStockListEntity>(row, call.DescribePrize(RewardOf(call, row.Prize), isReceived: row.Left == 0))
                ),
            ],
        };

    /// <summary>
    /// Serves both drawn prizes and the stock list, whose entity derives from the one for results.
    /// Rows count from 0 and gift numbers from 1. The remaining stock is set only if T is the stock
    /// entity; for a plain result the cast gives null and the assignment is skipped.
    /// </summary>
    static T Describe<T>(BoxRow row, Description thing)
        where T : BoxGachaEventResultItemEntity, new()
    {
        T prize = thing.AsRewardDetail<T>();
        (prize.gift_no, prize.feature_flg) = (row.Row + 1, row.IsFeatured.AsFlag());
        // Prizes that don't expire get an empty end date.
        prize.end_date = thing.Reward.Until is { } end ? TimeText.LastMinute(end) : "";
        (prize as BoxGachaStockListEntity)?.stock_count = row.Left;
        return prize;
    }
}
