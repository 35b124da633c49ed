namespace VEM.Engine;

/// <summary>The first bytes of an asset, where they are those of an earlier asset of its file.</summary>
/// <param name="Before">How many bytes before the asset's own they begin.</param>
public readonly record struct SharedHead(int Before, int Length);
