namespace VEM.Core;

/// <summary>There is no server to play on, and the message tells the player what to do about it.</summary>
public sealed class NoServerException(string forPlayer, Exception? cause = null) : Exception(forPlayer, cause);
