namespace VEM.PictureBook;

/// <summary>A voice or a direction.</summary>
/// <param name="index">Its place in the record's list, which its touches tell.</param>
public sealed class PictureBookUnitProfileListItemModel(int index) : PlainListItemModel(index)
{
    public required string Text { get; init; }

    /// <summary>What would open it; null when it is open.</summary>
    public required string? LockText { get; init; }
    public required bool IsNew { get; init; }
    public bool IsPlaying { get; init; }

    /// <summary>Whose direction it is.</summary>
    public int CharacterId { get; init; }
}
