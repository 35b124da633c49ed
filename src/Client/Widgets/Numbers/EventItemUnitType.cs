namespace VEM.Widgets;

/// <summary>The word that follows a count.</summary>
public enum EventItemUnitType
{
    Piece = 0,
    Person = 1,
    Times = 2,
}
