namespace VEM.Network;

/// <summary>The outcome of a call to the server.</summary>
/// <param name="Code">The code in the server's answer; -1 if there is no answer.</param>
/// <param name="Message">The text for the player, if there is a special one.</param>
public sealed record NetworkResult(ResultType Type, int Code, string? Message = null);
