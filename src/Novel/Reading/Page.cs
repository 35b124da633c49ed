namespace VEM.Novel;

/// <summary>The content of the text window.</summary>
/// <param name="Name">Empty for narration.</param>
/// <param name="Color">The colour of the name plate.</param>
/// <param name="Voice">The voice's file; empty if there is none.</param>
public sealed record Page(string Name, SKColor Color, string Text, string Voice);
