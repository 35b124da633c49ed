namespace VEM.Novel;

/// <param name="Picture">If it is set, the choice is a picture at <paramref name="Position"/>, and not a row of the list.</param>
/// <param name="Target">The command at which the scenario continues.</param>
public sealed record Choice(string Text, GraphicInfo? Picture, Vector2 Position, int Target);
