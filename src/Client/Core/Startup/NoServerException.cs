namespace VEM.Core;

/// <summary>The error that there is no server to play on. Its message tells the player what to do about it.</summary>
public sealed class NoServerException(string forPlayer, Exception? cause = null) : Exception(forPlayer, cause);
