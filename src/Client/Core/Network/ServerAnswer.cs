using System.Text.Json;

namespace VEM.Network;

/// <summary>An answer of the server.</summary>
/// <param name="Result">Null if it can't be read. Without one in the answer, it is empty.</param>
/// <param name="HasResult">Whether the server has sent a result: after a refusal it usually doesn't.</param>
sealed record ServerAnswer(CommonRepository Envelope, IResult? Result, bool HasResult)
{
    /// <param name="result">The record of the endpoint's answers.</param>
    /// <exception cref="JsonException">Not even the envelope can be read.</exception>
    public static ServerAnswer Read(ReadOnlySpan<byte> json, Type result)
    {
        try
        {
            var (envelope, found) = WireJson.Read(json, typeof(CommonRepository), result);
            return new((CommonRepository)envelope, (IResult)(found ?? Activator.CreateInstance(result)!), found is not null);
        }
        catch (JsonException error)
        {
            // The envelope may say why, such as that this version of the game is too old.
            var answer = new ServerAnswer(
                (CommonRepository)WireJson.Read(json, typeof(CommonRepository), null).First,
                Result: null,
                HasResult: false
            );
            VEMDebug.LogError(error.Message);
            return answer;
        }
    }
}
