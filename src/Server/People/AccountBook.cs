namespace VEM.Server;

/// <summary>All accounts, and who plays them.</summary>
[Document("accounts")]
sealed class AccountBook
{
    /// <summary>An account's number is never given to another, also when the account is gone.</summary>
    public long LastId { get; set; }
    public Dictionary<long, Login> Logins { get; set; } = [];
}

/// <param name="PlatformId">The person of the platform who plays the account.</param>
/// <param name="Number">Counts the account's sign-ins.</param>
sealed record Login(long? PlatformId, byte[] TokenHash, int Number)
{
    public Login Ended() => this with { PlatformId = null, TokenHash = [] };
}
