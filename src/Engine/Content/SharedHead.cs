namespace VEM.Engine;

/// <summary>The first bytes of an asset, if they are the same as those of an earlier asset in its file.</summary>
/// <param name="Before">How many bytes before the asset's own data they start.</param>
public readonly record struct SharedHead(int Before, int Length);
