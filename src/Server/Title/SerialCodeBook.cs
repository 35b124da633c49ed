namespace VEM.Server;

/// <summary>The serial codes that a player has used.</summary>
[Document("serial-codes")]
public sealed class SerialCodeBook
{
    public HashSet<string> Codes { get; set; } = [];
}
