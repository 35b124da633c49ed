namespace VEM.Server;

/// <summary>One value of a term, as a number for the protocol and as a text for the player.</summary>
/// <param name="Grouping">For a group of units: whether the number is an attribute, a camp, a kind of attack or a school.</param>
public readonly record struct Value(int Number, string Text, int Grouping = 0);
