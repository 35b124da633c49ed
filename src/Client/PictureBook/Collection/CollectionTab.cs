namespace VEM.PictureBook;

/// <summary>One list of a collection.</summary>
/// <param name="Type">Chooses the tab's icon.</param>
/// <param name="OpenCount">How many of its entries the player has.</param>
public sealed record CollectionTab(string Text, int Type, int OpenCount, int MaxCount, ListModel Rows, bool IsBadge = false);
