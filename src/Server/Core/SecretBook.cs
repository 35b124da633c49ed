namespace VEM.Server;

/// <summary>The secrets that this server shares with its clients. They are created once for each world.</summary>
[Document("secrets")]
sealed class SecretBook
{
    public WireMasks Masks { get; set; } = WireMasks.Make();
}
