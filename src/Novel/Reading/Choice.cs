namespace VEM.Novel;

/// <param name="Picture">With one it is a picture to tap, at <paramref name="Position"/>, and no row of the list.</param>
/// <param name="Target">The command at which the scenario goes on.</param>
public sealed record Choice(string Text, GraphicInfo? Picture, Vector2 Position, int Target);
