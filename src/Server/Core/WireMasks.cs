using System.Security.Cryptography;

namespace VEM.Server;

/// <summary>The two masks that this server and its clients share.</summary>
/// <param name="Request">Masks requests, and answers as this server sends them.</param>
/// <param name="Answer">Answers may be masked with this one instead.</param>
public sealed record WireMasks(string Request, string Answer)
{
    const int Length = 24;

    public static WireMasks Make() =>
        new(RandomNumberGenerator.GetString(Letters, Length), RandomNumberGenerator.GetString(Letters, Length));

    static string Letters => "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
}
