namespace VEM.Equipment;

/// <summary>
/// The new pieces of those parts that the player has not listed yet. The server tells only once what is new, and tells it to screens that
/// don't mark it too.
/// </summary>
static class EquipNews
{
    static IReadOnlySet<int> unseen = new HashSet<int>();

    public static bool Contains(EquipDataModel piece) => unseen.Contains(piece.U_Id);

    public static void Add(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Union(pieces.Select(piece => piece.U_Id)).ToHashSet();

    public static void Remove(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Except(pieces.Select(piece => piece.U_Id)).ToHashSet();

    /// <summary>For another account, whose pieces have the same ids.</summary>
    public static void Clear() => unseen = new HashSet<int>();
}
