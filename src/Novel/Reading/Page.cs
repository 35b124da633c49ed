namespace VEM.Novel;

/// <summary>What the text window shows at one time.</summary>
/// <param name="Name">Empty for narration.</param>
/// <param name="Color">Of the name's plate.</param>
/// <param name="Voice">Its file; empty when it has none.</param>
public sealed record Page(string Name, SKColor Color, string Text, string Voice);
