/*
 * Answers the calls that awaken a piece of equipment and then raise its resonance. Both steps have
 * a data call, which only describes costs and outcomes, and an exec call, which checks the piece,
 * takes the materials, changes the piece and returns its new values. Awakening comes first: it
 * fills the enchant frames, and resonance is refused until it is done. The exec calls compare the
 * offered materials with the server's own price through the helpers in SmithyMaterials, so a
 * request can't choose what it pays.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The growth of exclusive ornaments after the last limit break: awakening and resonances.</summary>
sealed class AwakeningEndpoints : IEndpoints
{
    static SmithyPrices Prices => SmithyPrices.Values;
    static Reward[] Cost => EquipmentGrowth.Values.AwakeningCost;

    public void Add(EndpointTable table)
    {
        table.On<EquipAwakeDataRequest, EquipAwakeDataResultEntity>(ApiName.EquipAwakeData, Awakening);
        table.On<EquipAwakeExecRequest, EquipAwakeExecResultEntity>(ApiName.EquipAwakeExec, Awaken);
        table.On<EquipResonanceDataRequest, EquipResonanceDataResultEntity>(ApiName.EquipResonanceData, Resonances);
        table.On<EquipResonanceExecRequest, EquipResonanceExecResultEntity>(ApiName.EquipResonanceExec, Resonate);
    }

    static EquipAwakeDataResultEntity Awakening(Call call, EquipAwakeDataRequest request)
    {
        // The materials come from a practice quest.
        string? lockText = call.LockOf(QuestKind.Practice);
        // A null lock text means that the practice quests are open, so the flag and the text both
        // derive from it and can't contradict each other.
        return new()
        {
            equip_awake_data = Describe(call.Piece(request.u_equip_id)),
            is_release_contents = (lockText is null).AsFlag(),
            contents_unlock_condition_text = lockText ?? "",
            mtrl_list = [.. Cost.Select(item => call.Material(item.Id))],
        };
    }

    static EquipAwakeEntity Describe(OwnedEquipment piece) =>
        new()
        {
            enchant_frame_list = piece.Frames(),
            awake_release_item_list =
            [
                .. Cost.Select(item => new EquipAwakeCostItemEntity
                {
                    awake_release_item_id = item.Id,
                    awake_release_item_count = item.Count,
                }),
            ],
        };

    static EquipAwakeExecResultEntity Awaken(Call call, EquipAwakeExecRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        if (!piece.IsReadyToAwaken)
            throw Refusal.Notice("この装備は武具覚醒できません。");
        // Awakening costs only items. PayAsOffered sees only the item list, so named pieces have
        // to be refused here or they would be silently ignored.
        if (request.mtrl_data.u_equip_id_list.Length > 0)
            throw SmithyMaterials.Wrong();
        call.PayAsOffered(request.mtrl_data.item_list, Cost);
        // Draws once for each frame from 1 to 4 in ascending order, because the rest of the smithy
        // finds the enchant of frame n at index n - 1.
        piece.Enchants = [.. EnchantLottery.Frames.Select(frame => call.Chance.DrawEnchant(piece.Kind, frame))];
        // TakeCopies refuses locked pieces, so the lock keeps an awakened piece from being used up
        // as material for another one.
        piece.IsLocked = true;
        call.Did(DeedKind.EquipmentAwakened, piece.Id);
        var changed = new RewriteEquipAwakeEntity
        {
            enchant_frame_list = piece.Frames(),
            lottery_skill_enchant_list = piece.Kind.Candidates(),
            lock_flg = piece.IsLocked.AsFlag(),
        };
        return new() { equip_awake_data = [Describe(piece)], rewrite_equip_data = changed };
    }

    static EquipResonanceDataResultEntity Resonances(Call call, EquipResonanceDataRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        // Lists the resonance counts still to come. With a resonance of 2 and a maximum of 5 these
        // are 3, 4 and 5; at the maximum the range is empty.
        IEnumerable<int> left = Enumerable.Range(piece.Resonance + 1, piece.Kind.MaxResonance - piece.Resonance);
        return new()
        {
            equip_resonance_list = [.. left.Select(count => Step((piece with { Resonance = count }).AsEntity()))],
            mtrl_list = [call.Material(Prices.ResonanceItem), call.Material(Prices.StandIn)],
        };
    }

    /// <summary>
    /// Expects the piece as it would be after the step, made from a copy so that the owned piece
    /// stays unchanged. Prices are indexed from 0, so reaching count 3 costs entry 2.
    /// </summary>
    static EquipResonanceEntity Step(EquipListEntity after) =>
        new()
        {
            resonance_count = after.resonance_count,
            max_lv = after.max_lv,
            skill_data = after.skill_data,
            enchant_frame_list = after.enchant_frame_list,
            cost_mtrl_list =
            {
                equip_replacement_item_id = Prices.StandIn,
                equip_count = Prices.Resonances[after.resonance_count - 1].Copies,
                resonance_release_item_id = Prices.ResonanceItem,
                resonance_release_item_count = Prices.Resonances[after.resonance_count - 1].Items,
            },
        };

    static EquipResonanceExecResultEntity Resonate(Call call, EquipResonanceExecRequest request)
    {
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        if (!piece.IsAwakened || piece.Resonance >= piece.Kind.MaxResonance)
            throw Refusal.Notice("この装備は覚醒強化できません。");
        // The current resonance is the index of the next step's price: going from 2 to 3 reads
        // entry 2, the same entry that Step shows for count 3.
        SmithyPrices.Resonance price = Prices.Resonances[piece.Resonance];
        // Separates the resonance item from all other items, since the two groups are paid in
        // different ways. A group without items is empty, not null.
        ILookup<bool, EquipUseMtrlListEntity> isCore = request.mtrl_data.item_list.ToLookup(item => item.item_id == Prices.ResonanceItem);
        // Pieces and replacement items count together towards the number of copies. For a price of
        // 3, one piece and two replacements will do. TakeCopies refuses any other item in this
        // group.
        if (call.TakeCopies(piece, request.mtrl_data.u_equip_id_list, SmithyMaterials.Read([.. isCore[false]])) != price.Copies)
            throw SmithyMaterials.Wrong();
        call.PayAsOffered([.. isCore[true]], Reward.Item(Prices.ResonanceItem, price.Items));
        piece.Resonance++;
        call.Did(DeedKind.EquipmentResonated, piece.Id);
        // Read after the increase, so that the answer holds the new maximum level, skill and
        // frames.
        EquipListEntity now = piece.AsEntity();
        var changed = new RewriteEquipResonanceEntity
        {
            resonance_count = now.resonance_count,
            max_lv = now.max_lv,
            current_exp = now.current_exp,
            max_exp = now.max_exp,
            skill_data = now.skill_data,
            enchant_frame_list = now.enchant_frame_list,
            lottery_enchant_skill_list = piece.Kind.Candidates(),
        };
        return new() { rewrite_equip_data = changed };
    }
}
