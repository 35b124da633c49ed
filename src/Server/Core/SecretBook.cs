namespace VEM.Server;

/// <summary>What this server and its clients share. It is made once for each world.</summary>
[Document("secrets")]
sealed class SecretBook
{
    public WireMasks Masks { get; set; } = WireMasks.Make();
}
