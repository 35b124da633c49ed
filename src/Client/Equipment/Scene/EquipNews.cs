namespace VEM.Equipment;

/// <summary>
/// The new pieces of the parts that the player hasn't listed yet. They are stored here because the server reports new pieces only once,
/// even to screens that don't mark them.
/// </summary>
static class EquipNews
{
    static IReadOnlySet<int> unseen = new HashSet<int>();

    public static bool Contains(EquipDataModel piece) => unseen.Contains(piece.U_Id);

    public static void Add(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Union(pieces.Select(piece => piece.U_Id)).ToHashSet();

    public static void Remove(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Except(pieces.Select(piece => piece.U_Id)).ToHashSet();

    /// <summary>Forgets all new pieces. Call it when the account changes, because the ids of its pieces can be the same.</summary>
    public static void Clear() => unseen = new HashSet<int>();
}
