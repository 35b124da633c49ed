using System.Security.Cryptography;

namespace VEM.Server;

/// <summary>The password for transferring an account to another device. Only its salted hash is stored.</summary>
[Document("link-password")]
public sealed class LinkPasswordBook
{
    const int HashSize = 32;
    const int Rounds = 210_000;
    const int AllowedFailures = 5;
    static readonly TimeSpan pause = TimeSpan.FromMinutes(30);

    public byte[] Salt { get; set; } = [];
    public byte[] Hash { get; set; } = [];

    /// <summary>The number of wrong passwords in a row.</summary>
    public int Failures { get; set; }

    public DateTimeOffset ClosedUntil { get; set; }

    /// <summary>
    /// Returns whether the transfer is blocked. After too many wrong passwords it is, for a while, even with the right password.
    /// </summary>
    public bool IsClosed(DateTimeOffset now) => now < ClosedUntil && ClosedUntil <= now + pause;

    public void Set(string password)
    {
        Salt = RandomNumberGenerator.GetBytes(16);
        Hash = HashOf(password);
        (Failures, ClosedUntil) = (0, default);
    }

    /// <summary>Checks a password, and counts the wrong ones.</summary>
    public bool Opens(string password, DateTimeOffset now)
    {
        if (Hash.Length == 0 || IsClosed(now))
            return false;
        bool isRight = CryptographicOperations.FixedTimeEquals(HashOf(password), Hash);
        Failures = isRight ? 0 : Failures + 1;
        if (Failures == AllowedFailures)
            (Failures, ClosedUntil) = (0, now + pause);
        return isRight;
    }

    byte[] HashOf(string password) => Rfc2898DeriveBytes.Pbkdf2(password, Salt, Rounds, HashAlgorithmName.SHA512, HashSize);
}
