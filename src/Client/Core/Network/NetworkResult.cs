namespace VEM.Network;

/// <summary>How a call to the server ended.</summary>
/// <param name="Code">The answer's code; -1 without one.</param>
/// <param name="Message">What the player is to be told, if anything particular.</param>
public sealed record NetworkResult(ResultType Type, int Code, string? Message = null);
