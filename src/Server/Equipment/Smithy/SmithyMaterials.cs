using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Reads and takes the materials that a request specifies.</summary>
static class SmithyMaterials
{
    public static Refusal Wrong() => Refusal.Notice("素材が正しくありません。");

    public static OwnedEquipment Piece(this Call call, int serial) => call.Player.Get<EquipmentBook>().Get(serial);

    public static MaterialEntity Material(this Call call, int item, int effect = 0) =>
        call.Describe(Reward.Item(item)).AsMaterial<MaterialEntity>(effect);

    /// <exception cref="Refusal">An item is named twice, or less than once.</exception>
    public static Reward[] Read(EquipUseMtrlListEntity[] items) =>
        items.All(item => item.use_count > 0) && items.DistinctBy(item => item.item_id).Count() == items.Length
            ? [.. items.Select(item => Reward.Item(item.item_id, item.use_count))]
            : throw Wrong();

    /// <summary>Takes a price if the request specifies exactly the same materials.</summary>
    public static void PayAsOffered(this Call call, EquipUseMtrlListEntity[] offered, params Reward[] price)
    {
        if (!Read(offered).ToHashSet().SetEquals(price))
            throw Wrong();
        call.Pay(price);
    }

    /// <summary>Takes copies of a piece, and items that replace copies.</summary>
    /// <returns>The total number of copies.</returns>
    public static int TakeCopies(this Call call, OwnedEquipment piece, int[] serials, Reward[] standIns)
    {
        OwnedEquipment[] copies = [.. serials.Select(call.Piece)];
        bool areCopies = copies.All(copy => copy.Id == piece.Id && copy.Serial != piece.Serial);
        if (!areCopies || serials.Distinct().Count() < serials.Length || standIns.Any(item => item.Id != SmithyPrices.Values.StandIn))
            throw Wrong();
        if (copies.Any(copy => copy.IsLocked))
            throw Refusal.Notice("装備にロックがかかっているため、素材にできません");
        call.Pay(standIns);
        // The wearer and a stored draw are part of the piece, so both are removed with it.
        call.Player.Get<EquipmentBook>().Pieces.RemoveAll(owned => serials.Contains(owned.Serial));
        return copies.Length + standIns.Sum(item => item.Count);
    }
}
