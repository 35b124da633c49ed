/*
 * Sells enchant draws for awakened pieces and manages the result until the player decides. Draw
 * checks the piece and the frames, takes the price and stores the outcome in the piece's Drawn,
 * while its current Enchants stay as they are. Recover shows that stored outcome again, Keep moves
 * it into Enchants, and Drop clears it. A piece holds one stored draw at a time, so another Draw
 * replaces it.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Draws new enchants. A draw is paid for immediately, and is stored with its piece until the player keeps or discards it.
/// </summary>
sealed class EnchantEndpoints : IEndpoints
{
    /// <summary>
    /// Compared with the tier of newly drawn enchants to decide whether the client asks for
    /// confirmation.
    /// </summary>
    const int BestTier = 1;

    static SmithyPrices Prices => SmithyPrices.Values;

    public void Add(EndpointTable table)
    {
        table.On<EquipEnchantDataRequest, EquipEnchantDataResultEntity>(ApiName.EquipEnchantData, Show);
        table.On<EquipEnchantExecRequest, EquipEnchantExecResultEntity>(ApiName.EquipEnchantExec, Draw);
        table.On<EquipEnchantRecoveryRequest, EquipEnchantExecResultEntity>(ApiName.EquipEnchantRecovery, Recover);
        table.On<EquipEnchantFixRequest>(ApiName.EquipEnchantFix, Keep);
        table.On<EquipEnchantDeleteRequest>(ApiName.EquipEnchantDelete, Drop);
    }

    static OwnedEquipment Awakened(Call call, int serial) =>
        call.Piece(serial) is { IsAwakened: true } piece ? piece : throw Refusal.Notice("この装備にはエンチャントできません。");

    /// <summary>
    /// Refuses when no draw is stored, so callers can rely on a result that isn't null.
    /// </summary>
    static EnchantDraw Waiting(OwnedEquipment piece) => piece.Drawn ?? throw Refusal.Notice("エンチャントの抽選結果がありません。");

    static EquipEnchantDataResultEntity Show(Call call, EquipEnchantDataRequest request)
    {
        OwnedEquipment piece = Awakened(call, request.u_equip_id);
        return new()
        {
            enchant_frame_list = piece.Frames(),
            lottery_skill_enchant_list = piece.Kind.Candidates(),
            cost_mtrl_list = [.. Prices.Draws.Select(Cost)],
            have_temp_data = (piece.Drawn is not null).AsFlag(),
        };

        // The position in Draws plus 1 is the cost type, which matches SmithyPrices.Of, where an
        // EnchantPrice value minus 1 is the index.
        EquipEnchantCostMaterialEntity Cost(SmithyPrices.Draw price, int index) =>
            new()
            {
                cost_type = index + 1,
                mtrl_data = Material(Reward.Item(Prices.Powder, price.Powder)),
                currency_data = Material(Reward.Coins(price.Coins)),
            };

        EquipEnchantMaterialEntity Material(Reward price)
        {
            var material = call.Describe(price).AsMaterial<EquipEnchantMaterialEntity>();
            material.cost_count = price.Count;
            return material;
        }
    }

    static EquipEnchantExecResultEntity Draw(Call call, EquipEnchantExecRequest request)
    {
        OwnedEquipment piece = Awakened(call, request.u_equip_id);
        // Sorted so that PriceOf recognises the three normal frames in any order: 3, 1, 2 becomes
        // 1, 2, 3.
        int[] frames = [.. request.frame_no_list.Order()];
        bool isValueOnly = request.lottery_only_value_flag > 0;
        SmithyPrices.Draw price = PriceOf(piece, frames, isValueOnly);
        call.PayAsOffered(request.mtrl_data.item_list, Reward.Item(Prices.Powder, price.Powder), Reward.Coins(price.Coins));
        // A new array, so that the loop can replace entries without touching the piece's current
        // enchants. Frames that aren't drawn keep their enchant in it.
        Enchant[] drawn = [.. piece.Enchants];
        // When the draw is shown again later, the client finds the drawn frames by comparing the values.
        while (drawn.SequenceEqual(piece.Enchants))
        {
            foreach (int frame in frames)
                drawn[frame - 1] = isValueOnly ? call.Chance.DrawValue(drawn[frame - 1].Kind) : call.Chance.DrawEnchant(piece.Kind, frame);
        }
        piece.Drawn = new EnchantDraw(drawn, frames);
        call.Did(DeedKind.EnchantDrawn, piece.Id);
        return Result(call, piece);
    }

    /// <summary>
    /// Accepts either frames 1, 2 and 3 together or one released frame. Two frames, a repeated
    /// frame such as 1, 1, or an empty list end in the refusal, which comes before anything is
    /// paid.
    /// </summary>
    static SmithyPrices.Draw PriceOf(OwnedEquipment piece, int[] frames, bool isValueOnly) =>
        frames switch
        {
            [1, 2, 3] => Prices.Of(isValueOnly ? EnchantPrice.NormalFramesValues : EnchantPrice.NormalFrames),
            [var one] when piece.Frames().Any(frame => frame.frame_no == one && frame.is_enchant_release.IsSet()) => Prices.Of(
                isValueOnly ? EnchantPrice.OneFrameValue : EnchantPrice.OneFrame
            ),
            _ => throw Refusal.Notice("その枠には、エンチャントできません。"),
        };

    static EquipEnchantExecResultEntity Result(Call call, OwnedEquipment piece)
    {
        // Draw and Recover both answer from the stored draw, so a recovered result has the same
        // enchants as the first answer.
        EnchantDraw draw = Waiting(piece);
        // The drawn enchants are shown through a copy of the piece. Only the frames of this draw
        // can trigger the confirmation, as the stored array also contains the untouched ones.
        return new()
        {
            enchant_frame_list = piece.Frames(),
            lottery_enchant_frame_list = (piece with { Enchants = draw.Enchants }).Frames(),
            confirm_popup_flag = draw.Frames.Any(frame => draw.Enchants[frame - 1].Tier == BestTier).AsFlag(),
            reset_date = TimeText.Exact(call.Now.Date.AddDays(1)),
        };
    }

    static EquipEnchantExecResultEntity Recover(Call call, EquipEnchantRecoveryRequest request) =>
        Result(call, call.Piece(request.u_equip_id));

    static void Keep(Call call, EquipEnchantFixRequest request)
    {
        // The right side is evaluated first, so the stored enchants are read before Drawn becomes
        // null. Without a stored draw, Waiting refuses and nothing changes.
        OwnedEquipment piece = call.Piece(request.u_equip_id);
        (piece.Enchants, piece.Drawn) = (Waiting(piece).Enchants, null);
        call.Did(DeedKind.EnchantKept, piece.Id);
    }

    static void Drop(Call call, EquipEnchantDeleteRequest request)
    {
        // Dropping when nothing is stored has no effect and is not refused.
        call.Piece(request.u_equip_id).Drawn = null;
    }
}
