/*
 * Carries out a draw from a gacha. Draw first checks that the request still fits what the player
 * was shown, then takes the price, rolls and gives the characters, counts the use, and adds
 * extras, stamps and points. The response is built last, because it reports the holdings and
 * limits after the draw.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class DrawEndpoints : IEndpoints
{
    public void Add(EndpointTable table) => table.On<GachaExecutionRequestEntity, GachaExecutionResultEntity>(ApiName.GachaExecution, Draw);

    static GachaExecutionResultEntity Draw(Call call, GachaExecutionRequestEntity request)
    {
        OpenGacha open = call.OpenGacha(request.gacha_id);
        // GachaEntities.Describe sets the mark that is required here.
        open.RequireShown();
        // Only the trades of the current step are searched, so a button from another step of a
        // step-up gacha is refused unless the id also exists in this one.
        GachaTrade trade = Array.Find(open.Step.Trades, each => each.Id == request.trade_id)
            ?? throw Refusal.Notice("ガチャの内容が更新されました。");
        if (open.IsUsedUp(trade))
            throw Refusal.Notice("このガチャは、引ける回数の上限に達しています。");
        open.RequireChoice();
        // Comes after all the refusals above and before anything is given.
        call.Pay(trade.Price);

        Drawn[] results = Give(call, open.Gacha, trade, open.Roll(trade));
        open.Use(trade);
        call.Grant(trade.Extras);
        StampCard? card = trade.PushesStamp ? open.Card : null;
        card?.Push(call);
        ExecutionGachaPointData points = GivePoints(call, open, trade.Count);

        // Read after Use, so a step-up gacha offers the first trade of the step that is current by
        // then. Other kinds offer the same trade again.
        GachaTrade next = open.Gacha.Kind == GachaKind.StepUp ? open.Step.Trades[0] : trade;
        // The shop sells stones, but not what else a draw may cost.
        bool canRepeat = !open.IsUsedUp(next) && (next.Price.Id is ItemTable.Stone or ItemTable.PaidStone || call.CanPay(next.Price));
        GachaExecutionResultEntity result = Drawn.Tell(call, results, open, canRepeat ? [next] : []);
        result.extra_list = [.. trade.Extras.Select(GachaEntities.Extra<GachaExtraEntity>)];
        result.gacha_point_data = points;
        result.gacha_stamp_card = card?.AsEntity(call) ?? new();
        return result;
    }

    /// <summary>Gives the player the characters of a draw, and adds the draw to the history.</summary>
    internal static Drawn[] Give(Call call, Gacha gacha, GachaTrade trade, int[] characters)
    {
        call.Player.Get<GachaHistoryBook>().Add(new(call.Now.DateTime, gacha.Name, trade.Name, characters));
        call.Did(DeedKind.GachaDrawn, gacha.Id, characters.Length);
        return Drawn.Give(call, characters);
    }

    static ExecutionGachaPointData GivePoints(Call call, OpenGacha open, int count)
    {
        if (open.Gacha.Points is not { } points)
            return new();
        Item item = ItemTable.Get(points.Item);
        // Has to be read before the grant. A player with 30 points who draws ten characters gets
        // 30 as the count before and 40 as the count after.
        int before = open.Points;
        call.Grant(Reward.Item(item.Id, count));
        return new ExecutionGachaPointData
        {
            gacha_point_id = item.Id,
            gacha_point_name = item.Name,
            gacha_point_illust_id = item.Illust,
            before_gacha_point = before,
            after_gacha_point = open.Points,
        };
    }
}
