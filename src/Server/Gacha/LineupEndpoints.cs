using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The gacha list with its details, rates and history, and the choice of pick-up characters.</summary>
sealed class LineupEndpoints : IEndpoints, IHomePart
{
    static readonly string[] commonNotes = Tables.Read<string[]>("World/Gacha/Notes");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.GachaList, List);
        table.On(ApiName.GachaHistory, History);
        table.On<GachaUpdateNoticeRequestEntity>(ApiName.GachaNotice, MarkSeen);
        table.On<GachaRateRequestEntity, GachaRateListResultEntity>(ApiName.GachaRate, Rates);
        table.On<GachaDetailRequestEntity, GachaDetailResultEntity>(ApiName.GachaDetail, Detail);
        table.On<GachaUnitDetailRequestEntity, GachaUnitListEntity>(ApiName.GachaUnitDetail, PickUps);
        table.On<GachaRequest, GachaSelectUnitListEntity>(ApiName.GachaSelectUnitList, Candidates);
        table.On<GachaSelectSaveRequest, GachaSelectUnitSaveEntity>(ApiName.GachaSelectUnitSave, Choose);
    }

    public void Fill(Call call, HomeDataResultEntity home) =>
        (home.footer_data.gacha_batch, home.footer_data.gacha_tooltip_file_name) = (call.HasFreeDraw().AsFlag(), call.Hint());

    static GachaListResultEntity List(Call call)
    {
        OpenGacha[] lineup = call.IsAtTutorialGacha() ? [call.TutorialGacha()] : call.OpenGachas();
        var book = call.Player.Get<GachaBook>();
        List<TokenChange> changes = book.Changes;
        book.Changes = [];
        return new()
        {
            gacha_list = [.. lineup.Select(open => call.Describe(open, open.Step.Trades))],
            cost_item_list = call.CostItems<GahcaCostItemListEntity>(lineup.SelectMany(open => open.Step.Trades)),
            change_gacha_point_popup_data = [.. changes.Where(change => !change.IsTicket).Select(PointChange)],
            change_item_popup_data = [.. changes.Where(change => change.IsTicket).Select(TicketChange)],
            gacha_stamp_card_list =
            [
                .. lineup.Select(open => open.Card).OfType<StampCard>().Distinct().Select(card => card.AsEntity(call)),
            ],
        };
    }

    static GachaChangeGachaPointPopupDataEntity PointChange(TokenChange change)
    {
        (Item from, Item to) = (ItemTable.Get(change.From.Id), ItemTable.Get(change.To.Id));
        return new()
        {
            gacha_point_id = from.Id,
            gacha_point_name = from.Name,
            gacha_point_illust_id = from.Illust,
            gacha_point_count = change.From.Count,
            change_item_id = to.Id,
            change_item_name = to.Name,
            change_item_illust_id = to.Illust,
            change_item_count = change.To.Count,
        };
    }

    static GachaChangePickupTicketPopupDataEntity TicketChange(TokenChange change)
    {
        (Item from, Item to) = (ItemTable.Get(change.From.Id), ItemTable.Get(change.To.Id));
        return new()
        {
            item_id = from.Id,
            item_name = from.Name,
            item_illust_id = from.Illust,
            have_count = change.From.Count,
            change_item_id = to.Id,
            change_item_name = to.Name,
            change_item_illust_id = to.Illust,
            change_item_count = change.To.Count,
        };
    }

    static void MarkSeen(Call call, GachaUpdateNoticeRequestEntity request)
    {
        call.OpenGacha(request.gacha_id).Progress.IsSeen = true;
    }

    static GachaRateListResultEntity Rates(Call call, GachaRateRequestEntity request)
    {
        OpenGacha open = call.OpenGacha(request.gacha_id);
        open.RequireChoice();
        return new() { rate_list = [.. open.Gacha.Steps.Select(RatesOf)] };

        GachaRateStepEntity RatesOf(GachaStep step, int index)
        {
            int[] bandEnds = step.TenthRates is null
                ? [step.Trades.Max(trade => trade.Count)]
                : [GachaOdds.FullDraw - 1, GachaOdds.FullDraw];
            return new() { step_count = index + 1, step_by_details = [.. bandEnds.Select(end => open.OddsOf(step, end).AsBand(end))] };
        }
    }

    static GachaDetailResultEntity Detail(Call call, GachaDetailRequestEntity request)
    {
        Gacha gacha = call.OpenGacha(request.gacha_id).Gacha;
        bool hasShop = (gacha.Points ?? gacha.Ticket) is not null;
        return new()
        {
            detail_url = $"{call.World.Address}/gacha/{gacha.Id}",
            shop_period_data = call.PeriodOf<GachaDetailShopDataEntity>(hasShop ? gacha.Period : null),
            extra_list = [.. gacha.Steps.Select(ExtrasOf).Where(extras => extras.item_list.Length > 0)],
            gacha_note_text = string.Join('\n', gacha.Notes.Concat(commonNotes).Select(note => $"・{note}")),
        };

        GachaDetailExtraEntity ExtrasOf(GachaStep step, int index) =>
            new()
            {
                step_count = gacha.Kind == GachaKind.StepUp ? index + 1 : -1,
                item_list =
                [
                    .. step.Trades.SelectMany(trade => trade.Extras).Distinct().Select(GachaEntities.Extra<GachaDetailExtraItemEntity>),
                ],
            };
    }

    static GachaUnitListEntity PickUps(Call call, GachaUnitDetailRequestEntity request) =>
        call.OpenGacha(request.gacha_id).PickUps is { Length: > 0 } pickUps
            ? new GachaUnitListEntity { detail_unit_list = UnitEntities.Previews(pickUps) }
            : throw Refusal.Notice("ピックアップされている仲間がいません。");

    static GachaHistoryResultEntity History(Call call) =>
        new() { gacha_history_list = [.. call.Player.Get<GachaHistoryBook>().Entries.Select(HistoryRow)] };

    static GachaHistoryEntity HistoryRow(GachaHistoryBook.Entry draw) =>
        new()
        {
            hst_date = TimeText.Exact(draw.Time),
            gacha_name = draw.Gacha,
            button_name = draw.Button,
            emission_unit_list =
            [
                .. draw
                    .Characters.Select(CharacterTable.Get)
                    .Select(who => new EmissionUnitEntity
                    {
                        rarity = who.Rarity,
                        character_name = who.Name,
                        unit_name = who.Nickname,
                    }),
            ],
        };

    static GachaSelectUnitListEntity Candidates(Call call, GachaRequest request) =>
        new() { select_unit_list = [.. WithChoice(call, request.gacha_id).Gacha.PickUps.Select(call.Candidate)] };

    static GachaSelectUnitSaveEntity Choose(Call call, GachaSelectSaveRequest request)
    {
        OpenGacha open = WithChoice(call, request.gacha_id);
        int[] chosen = request.unit_id_list;
        if (chosen.Length > open.Gacha.Choice || chosen.Intersect(open.Gacha.PickUps).Count() < chosen.Length)
            throw Refusal.Notice("この組み合わせは設定できません。");
        open.Progress.Chosen = chosen;
        return new() { pick_up_unit_list = [.. chosen.Select(id => new GachaSelectUnitIdListEnityt { unit_id = id })] };
    }

    static OpenGacha WithChoice(Call call, int id) =>
        call.OpenGacha(id) is { Gacha.Choice: > 0 } open ? open : throw Refusal.Notice("このガチャにセレクト設定はありません。");
}
