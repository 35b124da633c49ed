namespace VEM.PictureBook;

/// <summary>A tab of a collection, with its list.</summary>
/// <param name="Type">The number that determines the tab's icon.</param>
/// <param name="OpenCount">The number of entries that the player has.</param>
public sealed record CollectionTab(string Text, int Type, int OpenCount, int MaxCount, ListModel Rows, bool IsBadge = false);
