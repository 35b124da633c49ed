namespace VEM.Server;

/// <summary>All accounts, and the platform users who play them.</summary>
[Document("accounts")]
sealed class AccountBook
{
    /// <summary>The highest account id so far. Ids are never used again, even after an account was deleted.</summary>
    public long LastId { get; set; }
    public Dictionary<long, Login> Logins { get; set; } = [];
}

/// <param name="PlatformId">The platform user who plays the account.</param>
/// <param name="Number">The number of sign-ins to the account so far.</param>
sealed record Login(long? PlatformId, byte[] TokenHash, int Number)
{
    public Login Ended() => this with { PlatformId = null, TokenHash = [] };
}
