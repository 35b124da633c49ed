namespace VEM.Assets;

/// <summary>Names the characters that have a second effect behind them.</summary>
public sealed record SkeletonCharaBackEffect(string[] CharacterId);
