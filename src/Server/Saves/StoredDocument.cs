namespace VEM.Server;

/// <summary>A document as it is saved in the world's file.</summary>
sealed record StoredDocument(long Owner, string Name, string Text);
