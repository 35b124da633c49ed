using System.Text.Json;

namespace VEM.Network;

/// <param name="Result">The endpoint's result: null if it can't be read, and empty if the answer has none.</param>
/// <param name="HasResult">Whether the answer contains a result. After a refusal it usually doesn't.</param>
sealed record ServerAnswer(CommonRepository Envelope, IResult? Result, bool HasResult)
{
    /// <param name="result">The type of the endpoint's result.</param>
    /// <exception cref="JsonException">Not even the envelope of the answer can be read.</exception>
    public static ServerAnswer Read(ReadOnlySpan<byte> json, Type result)
    {
        try
        {
            var (envelope, found) = WireJson.Read(json, typeof(CommonRepository), result);
            return new((CommonRepository)envelope, (IResult)(found ?? Activator.CreateInstance(result)!), found is not null);
        }
        catch (JsonException error)
        {
            // Read the envelope alone: it may contain the reason, such as that this version of the game is too old.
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
