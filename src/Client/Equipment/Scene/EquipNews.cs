namespace VEM.Equipment;

/// <summary>
/// The new equipment that the player hasn't seen in a list yet. It is recorded here because the server reports new pieces only once, even
/// to screens that don't mark them.
/// </summary>
static class EquipNews
{
    static IReadOnlySet<int> unseen = new HashSet<int>();

    public static bool Contains(EquipDataModel piece) => unseen.Contains(piece.U_Id);

    public static void Add(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Union(pieces.Select(piece => piece.U_Id)).ToHashSet();

    public static void Remove(IEnumerable<EquipDataModel> pieces) => unseen = unseen.Except(pieces.Select(piece => piece.U_Id)).ToHashSet();

    /// <summary>
    /// Forgets which pieces are new. Call it when the account changes, because the pieces of different accounts can have the same ids.
    /// </summary>
    public static void Clear() => unseen = new HashSet<int>();
}
